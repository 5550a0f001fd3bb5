namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    private const string Dear = "FF6A55";

    /// <summary>An upgrade, weapon or block on sale. Its face is laid out above the price.</summary>
    /// <param name="pointsLeft">A tip leads the eye to what it belongs to.</param>
    /// <param name="priceIcon">Stands before the price, if the face does not say what is sold.</param>
    public Ware Ware(string name, float width, float height, bool pointsLeft, RectNode? face, string? priceIcon = null, float? priceSize = null)
    {
        var scale = Math.Clamp(height / 170, 0.5f, 1.2f);
        var depth = world.Drawings["ui/button-upgrade"].Number("press") * scale;
        var image = Sheet("button-upgrade", scale);
        var ready = new RectNode("Ready") { image }.Filling();
        var size = priceSize ?? height * (face == null ? 0.44f : 0.36f);
        var line = PriceLine(size, priceIcon, out var price);
        var dear = new RectNode("Dear") { Sheet("button-locked", scale), new Recolours(price, Color.Hex(Dear)) }.Filling().Asleep();
        var top = new RectNode("Face").Filling(16 * scale, 14 * scale, 16 * scale, 14 * scale + depth);
        top.Add(face == null ? line.Filling() : line.AlongBottom(size * 1.05f));
        if (face != null)
            top.Add(face.Filling(top: 6 * scale, bottom: size * 1.05f));
        var button = new RectNode(name)
        {
            new Button(), new PressedLook(image, Sprite("button-upgrade-pressed"), top, depth), ready, dear, top,
        }.Sized(width, height);
        if (pointsLeft)
            AddTips(button, ready, dear, scale);
        return new Ware(button, price, [ready], [dear]);
    }

    private void AddTips(RectNode button, RectNode ready, RectNode dear, float scale)
    {
        var (width, height) = (56 * scale, 84 * scale);
        var back = Tip("tip-back");
        button.Add(back);
        back.SiblingIndex = 0;
        ready.Add(Tip("tip-upgrade"));
        dear.Add(Tip("tip-locked"));

        RectNode Tip(string name) => Picture(name).Sized(width, height).Pinned(Anchor.Left, -30 * scale, 6 * scale);
    }
}

/// <summary>A button that sells something: in its colour while the player can pay, else grey with a red price.</summary>
/// <param name="Button">To be placed, and to get the behaviour.</param>
/// <param name="Affordable">Seen while the player can pay.</param>
/// <param name="Dear">Seen while he cannot.</param>
public sealed record Ware(RectNode Button, Label Price, List<Node> Affordable, List<Node> Dear);

/// <summary>Gives a text another colour while its own node is awake.</summary>
public sealed class Recolours(Label label, Color color) : Component
{
    private readonly Color _usual = label.Color;

    protected override void OnEnable() => label.Color = color;

    protected override void OnDisable() => label.Color = _usual;
}
