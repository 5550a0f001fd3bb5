namespace Engine;

/// <summary>Drawings that were loaded together and share their texture pages.</summary>
internal sealed class DrawingSheet(World world, SheetPainter painter)
{
    private readonly List<string> _names = [];
    private Texture[] _textures = [];
    private IReadOnlyList<SpritePlace> _places = [];
    private int _paintings;

    public IReadOnlyList<string> Names => _names;

    /// <summary>How many sets use the sheet.</summary>
    public int Users { get; set; }

    /// <summary>The latest painting; it ends when its pictures can be seen, or when another one has taken its place.</summary>
    public Task Loading { get; private set; } = Task.CompletedTask;

    /// <summary>Only before it is painted.</summary>
    public void Add(string name) => _names.Add(name);

    /// <summary>Lets others add to the sheet before it is painted.</summary>
    /// <param name="scale">Asked for when the sheet is complete; none if it is not wanted any more.</param>
    public void PaintSoon(Func<float?> scale) => Loading = PaintWhenComplete(scale);

    /// <summary>Paints on background threads; what is shown stays until that is done.</summary>
    public void Paint(float scale) => Loading = PaintAndShow(scale, ++_paintings);

    public async Task UntilSeen()
    {
        Task awaited;
        do
            await (awaited = Loading);
        while (awaited != Loading);
    }

    public void Release()
    {
        _paintings++;
        Clear();
    }

    private async Task PaintWhenComplete(Func<float?> scale)
    {
        var due = world.Clock.FrameCount + world.Options.LoadFrames;
        await Task.Yield();
        if (scale() is { } wanted)
            await PaintAndShow(wanted, ++_paintings, (int)Math.Max(due - world.Clock.FrameCount, 0));
    }

    private async Task PaintAndShow(float scale, int painting, int? frames = null)
    {
        var isSeen = world.Screen.IsSeen;
        var sheet = await world.Workers.Run(() => isSeen ? painter.Paint(_names.ConvertAll(world.Drawings.Find), scale) : PaintedSheet.Unseen, frames);
        var shown = Show(sheet, isSeen, painting);
        // The game begins while its window is still being opened, whose first picture shows all that was loaded until then.
        if (isSeen && world.Renderer == null)
            shown.Forget();
        else
            await shown;
    }

    private async Task Show(PaintedSheet sheet, bool isSeen, int painting)
    {
        if (isSeen)
            await world.Waits.Until(() => world.Renderer != null);
        if (painting != _paintings)
            return;
        var textures = await world.Shared(static world => new PageUploader(world)).Upload(sheet.Pages);
        if (painting == _paintings)
            Show(sheet.Places, textures);
        else
            Array.ForEach(textures, static texture => texture.Dispose());
    }

    private void Show(IReadOnlyList<SpritePlace> places, Texture[] textures)
    {
        Clear();
        (_places, _textures) = (places, textures);
        foreach (var place in places)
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
