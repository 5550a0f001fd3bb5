namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    /// <summary>A button with a text; give it a width and height in canvas units.</summary>
    public RectNode Button(string text, float width, float height, ButtonLook look = ButtonLook.Go, Action? onClick = null, string? icon = null)
    {
        var size = MathF.Min(height * 0.45f, 130);
        if (icon == null)
            return BareButton(text, width, height, look, onClick, Title(text, size).Filling());
        var line = new RectNode("Line") { new RowGroup { ControlsWidth = true, ChildAlignment = Anchor.Middle, Spacing = size * 0.15f } };
        line.Add(Icon(icon, size * 1.2f));
        line.Add(Title(text, size));
        return BareButton(text, width, height, look, onClick, line.Filling());
    }

    /// <summary>A button whose caption is the text of a key, in the player's language.</summary>
    public RectNode Button(string name, string key, float width, float height, Action? onClick = null) =>
        Button(name, width, height, onClick: onClick).Saying(key);

    /// <summary>A button that shows an icon.</summary>
    public RectNode IconButton(string icon, Action? onClick = null, ButtonLook look = ButtonLook.Locked, float size = 116) =>
        BareButton(icon, size, size * 0.94f, look, onClick, Icon(icon, size * 0.62f));

    /// <summary>A button with any face.</summary>
    public RectNode BareButton(string name, float width, float height, ButtonLook look, Action? onClick, params IEnumerable<RectNode> face)
    {
        var drawing = $"button-{NameOf(look)}";
        var scale = Math.Clamp(height / 170, 0.5f, 1.2f);
        var depth = world.Drawings[$"ui/{drawing}"].Number("press") * scale;
        var image = Frame(drawing, scale);
        var top = new RectNode("Face").Filling(30 * scale, 16 * scale, 30 * scale, 16 * scale + depth);
        foreach (var child in face)
            top.Add(child);
        return new RectNode(name) { image, new Button(onClick), new PressedLook(image, Sprite($"{drawing}-pressed"), top, depth), top }.Sized(width, height);
    }

    /// <summary>The red cross; Escape presses it too.</summary>
    public RectNode CloseButton(Action? onClick = null)
    {
        var cross = BareButton("Close", 104, 108, ButtonLook.Close, onClick);
        cross.Add(new EscapeKey());
        return cross;
    }

    /// <summary>A page's tab at the foot of the screen.</summary>
    public RectNode Tab(string icon, string text, bool isActive, Action? onClick = null)
    {
        var tab = new RectNode(text) { Frame(isActive ? "tab-active" : "tab"), new Button(onClick) };
        tab.Add(Icon(icon, isActive ? 130 : 100).Pinned(Anchor.Middle, 0, isActive ? 30 : -20));
        if (isActive)
            tab.Add(Title(text, 50).Pinned(Anchor.Bottom, 0, 10));
        return tab.Sized(210, 190);
    }
}
