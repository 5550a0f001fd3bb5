namespace Zorvel.Framework.Ui;

/// <summary>Shows a drawing painted finely. Its usual picture stands in until that is done.</summary>
public sealed class LargePicture : Component
{
    private string _wanted = "";
    private DrawingSet? _held;

    public required Image Picture { get; init; }

    /// <param name="drawing">The fine one; none if the usual picture will do.</param>
    public void Show(Sprite usual, string drawing = "")
    {
        if (drawing != "" && drawing == _wanted)
            return;
        _wanted = drawing;
        Picture.Sprite = usual;
        if (drawing == "")
            Hold(null);
        else
            Sharpen(drawing).Forget();
    }

    protected override void OnDestroy() => Hold(null);

    private async Task Sharpen(string drawing)
    {
        var painted = await World.Drawings.Load(drawing);
        if (IsGone || drawing != _wanted)
        {
            painted.Dispose();
            return;
        }
        Picture.Sprite = World.Drawings.Find(drawing).Whole;
        Hold(painted);
    }

    private void Hold(DrawingSet? painted)
    {
        _held?.Dispose();
        _held = painted;
    }
}
