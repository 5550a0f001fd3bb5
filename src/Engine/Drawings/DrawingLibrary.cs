using System.Reflection;

namespace Engine;

/// <summary>
/// All drawings of a running game. Their structure can be read at any time; their pictures are there while a set holds them.
/// Used on the game's thread.
/// </summary>
public sealed class DrawingLibrary : IDisposable
{
    private const string Folder = "Drawings/";
    private const string Extension = ".svg";

    private readonly Assembly _content;
    private readonly Dictionary<string, Lazy<Drawing>> _drawings;
    private readonly Dictionary<Drawing, DrawingSheet> _sheets = [];
    private readonly SheetPainter? _painter;
    private float _scale = 1;

    /// <param name="content">Holds the SVG files as resources named "Drawings/folder/name.svg".</param>
    /// <param name="cacheFolder">Keeps painted pictures for the next start; none to paint them each time.</param>
    /// <param name="isHeadless">Without a window nothing is painted.</param>
    public DrawingLibrary(Assembly content, string? cacheFolder = null, bool isHeadless = false)
    {
        _content = content;
        _drawings = content.GetManifestResourceNames()
            .Where(resource => resource.StartsWith(Folder) && resource.EndsWith(Extension))
            .Select(resource => resource[Folder.Length..^Extension.Length])
            .ToDictionary(name => name, name => new Lazy<Drawing>(() => DrawingReader.Read(name, new MemoryStream(ReadFile(name)))));
        _painter = isHeadless ? null : new SheetPainter(ReadFile, cacheFolder == null ? null : new SpriteCache(cacheFolder));
    }

    public IReadOnlyCollection<string> Names => _drawings.Keys;

    /// <summary>Pixels for a drawing unit. A change paints again what is loaded.</summary>
    public float Scale
    {
        get => _scale;
        set
        {
            if (value == _scale)
                return;
            _scale = value;
            foreach (var sheet in _sheets.Values.Distinct())
                sheet.Paint(value);
        }
    }

    /// <summary>A drawing by folder and name, such as "tower/hero".</summary>
    public Drawing this[string name] =>
        _drawings.TryGetValue(name, out var drawing) ? drawing.Value : throw new KeyNotFoundException($"There is no drawing {name}.");

    /// <summary>Begins to paint these drawings, except those that are loaded already.</summary>
    public DrawingSet Load(params IEnumerable<string> names)
    {
        if (_painter == null)
            return new DrawingSet(this, []);

        var wanted = names.AsParallel().AsOrdered().Select(name => this[name]).Distinct().ToList();
        var missing = wanted.FindAll(drawing => !_sheets.ContainsKey(drawing));
        if (missing.Count > 0)
        {
            var sheet = new DrawingSheet(missing, _painter);
            sheet.Paint(_scale);
            foreach (var drawing in missing)
                _sheets.Add(drawing, sheet);
        }
        return new DrawingSet(this, [.. wanted.Select(drawing => _sheets[drawing]).Distinct()]);
    }

    /// <summary>Brings what was painted to the graphics card; once in each frame.</summary>
    public void Upload()
    {
        foreach (var sheet in _sheets.Values)
            sheet.Upload();
    }

    public void Dispose()
    {
        foreach (var sheet in _sheets.Values.Distinct())
            sheet.Release();
        _sheets.Clear();
    }

    internal void Leave(DrawingSheet sheet)
    {
        if (--sheet.Users > 0)
            return;
        foreach (var drawing in sheet.Drawings)
            _sheets.Remove(drawing);
        sheet.Release();
    }

    private byte[] ReadFile(Drawing drawing) => ReadFile(drawing.Name);

    private byte[] ReadFile(string name)
    {
        using var stream = _content.GetManifestResourceStream(Folder + name + Extension)!;
        var data = new byte[stream.Length];
        stream.ReadExactly(data);
        return data;
    }
}
