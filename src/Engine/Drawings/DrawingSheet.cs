namespace Engine;

/// <summary>Drawings that were loaded together and share their texture pages.</summary>
internal sealed class DrawingSheet(IReadOnlyList<Drawing> drawings, SheetPainter painter)
{
    private Texture[] _textures = [];
    private Task<PaintedSheet>? _painting;

    public IReadOnlyList<Drawing> Drawings => drawings;

    /// <summary>How many sets use the sheet.</summary>
    public int Users { get; set; }

    public Task Painting => _painting ?? Task.CompletedTask;

    /// <summary>Paints on background threads; what is shown stays until that is done.</summary>
    public void Paint(float scale) => _painting = Task.Run(() => painter.Paint(drawings, scale));

    /// <summary>Brings the pages to the graphics card once they are painted.</summary>
    public void Upload()
    {
        if (_painting is not { IsCompleted: true } painting)
            return;
        _painting = null;
        var sheet = painting.GetAwaiter().GetResult();
        Release();
        _textures = [.. sheet.Pages.Select(page => new Texture(page))];
        foreach (var place in sheet.Places)
            place.Sprite.Show(_textures[place.Page], place.Region);
    }

    public void Release()
    {
        foreach (var texture in _textures)
            texture.Dispose();
        _textures = [];
        foreach (var sprite in drawings.SelectMany(drawing => drawing.Sprites))
            sprite.Clear();
    }
}
