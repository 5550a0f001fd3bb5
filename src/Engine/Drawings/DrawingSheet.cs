namespace Engine;

/// <summary>Drawings that were loaded together and share their texture pages.</summary>
internal sealed class DrawingSheet(IReadOnlyList<Drawing> drawings, World world, SheetPainter painter)
{
    private Texture[] _textures = [];
    private int _paintings;

    public IReadOnlyList<Drawing> Drawings => drawings;

    /// <summary>How many sets use the sheet.</summary>
    public int Users { get; set; }

    /// <summary>Ends when the pictures can be seen.</summary>
    public Task Loading { get; private set; } = Task.CompletedTask;

    /// <summary>Paints on background threads; what is shown stays until that is done.</summary>
    public void Paint(float scale) => Loading = PaintAndShow(scale, ++_paintings);

    public void Release()
    {
        _paintings++;
        Clear();
    }

    private async Task PaintAndShow(float scale, int painting)
    {
        var isSeen = world.Renderer != null;
        var sheet = await world.Workers.Run(() => isSeen ? painter.Paint(drawings, scale) : PaintedSheet.Unseen);
        if (painting == _paintings)
            Show(sheet);
    }

    private void Show(PaintedSheet sheet)
    {
        Clear();
        _textures = [.. sheet.Pages.Select(page => new Texture(page))];
        foreach (var place in sheet.Places)
            place.Sprite.Show(_textures[place.Page], place.Region);
    }

    private void Clear()
    {
        foreach (var texture in _textures)
            texture.Dispose();
        _textures = [];
        foreach (var sprite in drawings.SelectMany(drawing => drawing.Sprites))
            sprite.Clear();
    }
}
