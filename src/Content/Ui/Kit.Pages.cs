namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    /// <summary>The picture behind a whole page; it keeps taps from the battle behind it.</summary>
    public RectNode Backdrop(string drawing) => new RectNode("Backdrop") { Frame(drawing) }.Filling();

    /// <summary>A card, strip or ribbon that stretches with its node.</summary>
    /// <param name="drawing">One of the interface's.</param>
    /// <param name="scale">Of its edges.</param>
    public Image Sheet(string drawing, float scale = 1) => Frame(drawing, scale);
}
