using Zorvel.Services;
using Zorvel.Ui.Settings;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    /// <summary>A line of text that the player writes.</summary>
    public RectNode Field(string placeholder, out TextField field)
    {
        var hint = Text(placeholder, 40, "8A84A8").Filling(left: 36, right: 36);
        var text = Text("", 40, out var label, "FFFFFF").Filling(left: 36, right: 36);
        field = new TextField(label) { Placeholder = hint };
        return new RectNode("Field") { Sheet("bar-frame", 1.35f), field, hint, text }.Sized(500, 88);
    }

    /// <summary>One of several options, chosen from a list that opens.</summary>
    public RectNode Choice(out DropDown choice)
    {
        var caption = Text("", 40, out var label, "FFFFFF").Filling(left: 36, right: 80);
        choice = new DropDown(label, Option);
        return new RectNode("Choice") { Sheet("bar-frame", 1.35f), choice, caption, Icon("up", 44).Turned(180).Pinned(Anchor.Right, -48).Pivoted(Anchor.Middle) }.Sized(500, 88);
    }

    private RectNode Option(string text) => new RectNode(text)
    {
        new PlainArea { Color = Color.Hex(Indigo) },
        Text(text, 40, "FFFFFF").Filling(left: 36),
    }.Sized(500, 80);

    /// <summary>A switch in a row of its own: what it is for, its name, and the knob.</summary>
    /// <param name="key">Of the name.</param>
    public RectNode SwitchRow(string topic, string icon, string key, Func<GeneralSettingsService, Setting> choose)
    {
        var on = Sheet("bar-fill", 1.3f);
        on.IsRayCastTarget = false;
        var knob = new RectNode("Knob") { new Image { Sprite = Sprite("knob"), KeepsRatio = true, IsRayCastTarget = false } }.Sized(106, 110);
        var cross = new RectNode("Off").Filling();
        cross.Add(new RectNode("Stroke") { new PlainArea { Color = Color.Hex("FF5A4E"), IsRayCastTarget = false } }.Sized(14, 118).Turned(45));
        var picture = Icon(icon, 104).Pinned(Anchor.Left, 8);
        picture.Add(cross);
        return new RectNode($"{topic} row")
        {
            picture,
            Words(key, 60, Anchor.Left).Filling(left: 140, right: 240),
            new RectNode(topic)
            {
                Sheet("bar-frame", 1.3f), new Button(), new SettingSwitch(choose) { Knob = knob, OnLook = on, Way = 56, OffMark = cross },
                new RectNode("On") { on }.Filling(), knob,
            }.Sized(208, 86).Pinned(Anchor.Right, -8),
        }.Sized(720, 120);
    }
}
