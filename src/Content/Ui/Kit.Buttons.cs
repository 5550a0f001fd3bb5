using Zorvel.Content.Loading;
using Zorvel.Framework.Ui;
using Zorvel.Services.Ads;
using Zorvel.Ui.Widgets;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    /// <summary>A button with a text; give it a width and height in canvas units.</summary>
    public RectNode Button(string text, float width, float height, ButtonLook look = ButtonLook.Go, Action? onClick = null) =>
        BareButton(text, width, height, look, onClick, InButton(Title(text, height * 0.45f), height));

    /// <summary>A button whose caption is the text of a key, in the player's language.</summary>
    public RectNode Button(string name, string key, float width, float height, Action? onClick = null) =>
        Button(name, width, height, onClick: onClick).Saying(key);

    /// <summary>A button with the text of a key.</summary>
    public RectNode Captioned(string name, string key, float width, float height, ButtonLook look, out DefaultButton button) =>
        Captioned(name, width, height, look, out button, out _).Saying(key);

    /// <summary>A button whose caption comes later.</summary>
    public RectNode Captioned(string name, float width, float height, ButtonLook look, out DefaultButton button, out Label caption)
    {
        button = new DefaultButton();
        var node = BareButton(name, width, height, look, null, InButton(Title("", height * 0.42f, out caption), height));
        node.Add(button);
        return node;
    }

    /// <summary>A button with the text of a key, which turns grey while it is switched off.</summary>
    public DefaultButton Switchable(string name, string key, float width, float height, ButtonLook look)
    {
        var node = Captioned(name, key, width, height, look, out var button);
        button.OffStateObjects.Add(Coat(node, ButtonLook.Locked));
        return button;
    }

    public RectNode IconButton(string icon, Action? onClick = null, ButtonLook look = ButtonLook.Locked, float size = 116) =>
        BareButton(icon, size, size * 0.94f, look, onClick, Icon(icon, size * 0.62f));

    /// <summary>A button with any face.</summary>
    public RectNode BareButton(string name, float width, float height, ButtonLook look, Action? onClick, params IEnumerable<RectNode> face)
    {
        var drawing = $"button-{NameOf(look)}";
        var scale = Math.Clamp(height / 170, 0.5f, 1.2f);
        var depth = world.Drawings[$"ui/{drawing}"].Number("press") * scale;
        var image = Sheet(drawing, scale);
        var top = new RectNode("Face") { face }.Filling(30 * scale, 16 * scale, 30 * scale, 16 * scale + depth);
        return new RectNode(name) { image, new Button(onClick), new PressedLook(image, Sprite($"{drawing}-pressed"), top, depth), top }.Sized(width, height);
    }

    /// <summary>A long caption shrinks before it reaches the rim.</summary>
    private static RectNode InButton(RectNode caption, float height) => caption.Filling(left: height * 0.08f, right: height * 0.08f);

    /// <summary>The red cross; Escape presses it too.</summary>
    public RectNode CloseButton(Action? onClick = null)
    {
        var cross = BareButton("Close", 104, 108, ButtonLook.Close, onClick);
        cross.Add(new EscapeKey());
        return cross;
    }

    /// <summary>Another colour for a button, asleep under its face.</summary>
    public RectNode Coat(RectNode button, ButtonLook look)
    {
        var coat = new RectNode("Coat") { Sheet($"button-{NameOf(look)}", button.Need<Image>().BorderScale) }.Filling().Asleep();
        button.Add(coat);
        coat.SiblingIndex = 0;
        return coat;
    }

    /// <summary>Lies over a button that rests, with the time left.</summary>
    public RectNode RestingLook(out TimeText time)
    {
        var text = Title("", 36, out var left);
        time = new TimeText { Text = left };
        return new RectNode("Resting")
        {
            Sheet("button-locked"), time, Icon("clock", 84).Pinned(Anchor.Middle, 0, 26), text.AlongBottom(44, 12).Pivoted(Anchor.Bottom),
        }.Filling().Asleep();
    }

    /// <summary>What a reward costs: a video, or a ticket in its place.</summary>
    public (RectNode Video, UITicketsGroup Tickets) VideoOrTicket(float size)
    {
        var ticket = Icon("ticket", size).Asleep();
        var tickets = new UITicketsGroup { TicketIcon = ticket.Need<Image>() };
        ticket.Add(tickets);
        return (Icon("video", size), tickets);
    }

    /// <summary>Turns while a video is being fetched.</summary>
    public RectNode Clock(float size)
    {
        var clock = Icon("clock", size);
        clock.Add(new Spinner(-200));
        return clock;
    }
}

/// <summary>What a button promises, told by its colour.</summary>
public enum ButtonLook
{
    Go,
    Upgrade,
    Video,
    Plain,
    Locked,
    Close,
}
