namespace Engine;

/// <summary>Drawings that were loaded together and share their texture pages.</summary>
internal sealed class DrawingSheet(IReadOnlyList<string> names, World world, SheetPainter painter)
{
    private Texture[] _textures = [];
    private IReadOnlyList<SpritePlace> _places = [];
    private int _paintings;

    public IReadOnlyList<string> Names => names;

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
        var sheet = await world.Workers.Run(() => isSeen ? painter.Paint(Read(), scale) : PaintedSheet.Unseen);
        if (painting == _paintings)
            Show(sheet);
    }

    private List<Drawing> Read() => [.. names.AsParallel().AsOrdered().Select(name => world.Drawings[name])];

    private void Show(PaintedSheet sheet)
    {
        Clear();
        _places = sheet.Places;
        _textures = [.. sheet.Pages.Select(page => new Texture(page))];
        foreach (var place in sheet.Places)
            place.Sprite.Show(_textures[place.Page], place.Region);
    }

    private void Clear()
    {
        foreach (var texture in _textures)
            texture.Dispose();
        _textures = [];
        foreach (var place in _places)
            place.Sprite.Clear();
        _places = [];
    }
}
