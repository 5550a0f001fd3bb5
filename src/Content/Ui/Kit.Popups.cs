using Zorvel.Framework.Ui;
using Zorvel.Ui.Settings;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    /// <summary>Dims what lies behind a window and keeps taps from it.</summary>
    public static RectNode Shade() => new RectNode("Shade") { new PlainArea { Color = Color.Hex("#1B1233C8") } }.Filling();

    /// <summary>A switch in a row of its own: what it is for, its name, and the knob.</summary>
    /// <param name="key">Of the name.</param>
    public RectNode SwitchRow(string topic, string icon, string key, out Button button, out SwitchView view)
    {
        var on = Frame("bar-fill", 1.3f);
        (on.IsRayCastTarget, button) = (false, new Button());
        var knob = new RectNode("Knob") { new Image { Sprite = Sprite("knob"), KeepsRatio = true, IsRayCastTarget = false } }.Sized(106, 110);
        var cross = new RectNode("Off").Filling();
        cross.Add(new RectNode("Stroke") { new PlainArea { Color = Color.Hex("FF5A4E"), IsRayCastTarget = false } }.Sized(14, 118).Turned(45));
        view = new SwitchView { Knob = knob, OnLook = on, Way = 56, OffMark = cross };
        var picture = Icon(icon, 104).Pinned(Anchor.Left, 8);
        picture.Add(cross);
        var name = Title("", 60, out _, alignment: Anchor.Left).Filling(left: 140, right: 240).Saying(key);
        return new RectNode($"{topic} row")
        {
            picture,
            name,
            new RectNode(topic) { Frame("bar-frame", 1.3f), button, view, new RectNode("On") { on }.Filling(), knob }.Sized(208, 86).Pinned(Anchor.Right, -8),
        }.Sized(720, 120);
    }

    /// <summary>A button with the text of a key.</summary>
    public RectNode Captioned(string name, string key, float width, float height, ButtonLook look, out DefaultButton button) =>
        Captioned(name, width, height, look, out button, out _).Saying(key);

    /// <summary>A button whose caption comes later.</summary>
    public RectNode Captioned(string name, float width, float height, ButtonLook look, out DefaultButton button, out Label caption)
    {
        button = new DefaultButton();
        var node = BareButton(name, width, height, look, null, Title("", height * 0.42f, out caption).Filling());
        node.Add(button);
        return node;
    }
}
