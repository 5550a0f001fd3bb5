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

    public void Dispose()
    {
        if (_isReleased)
            return;
        _isReleased = true;
        foreach (var sheet in _sheets)
            _library.Leave(sheet);
    }
}
