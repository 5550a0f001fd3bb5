namespace Engine;

/// <summary>Drawings that a scene holds loaded. Dispose it when the scene ends.</summary>
public sealed class DrawingSet : IDisposable
{
    private readonly DrawingLibrary _library;
    private readonly IReadOnlyList<DrawingSheet> _sheets;
    private bool _isReleased;

    internal DrawingSet(DrawingLibrary library, IReadOnlyList<DrawingSheet> sheets)
    {
        _library = library;
        _sheets = sheets;
        foreach (var sheet in sheets)
            sheet.Users++;
    }

    /// <summary>Ends when all its pictures are there.</summary>
    public async Task UntilSeen()
    {
        foreach (var sheet in _sheets)
            await sheet.UntilSeen();
    }

    public void Dispose()
    {
        if (_isReleased)
            return;
        _isReleased = true;
        foreach (var sheet in _sheets)
            _library.Leave(sheet);
    }
}

/// <summary>Keeps drawings in memory only while its node is active: for large ones that are out of sight for long, which others only <see cref="DrawingLibrary.Find"/>.</summary>
public sealed class DrawingsWhileActive(params IReadOnlyList<string> names) : Component
{
    private DrawingSet _drawings = null!;

    protected override void OnEnable() => _drawings = World.Drawings.Hold(names);

    protected override void OnDisable() => _drawings.Dispose();
}
