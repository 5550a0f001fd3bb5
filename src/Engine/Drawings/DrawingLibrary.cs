using System.Reflection;
using System.Text;

namespace Engine;

/// <summary>
/// All drawings of a running game. Their structure can be read at any time; their pictures are there while a set holds them.
/// </summary>
public sealed class DrawingLibrary : IDisposable
{
    private const string Folder = "Drawings/";
    private const string Extension = ".svg";

    private readonly World _world;
    private readonly Assembly? _content;
    private readonly Dictionary<string, Lazy<Drawing>> _drawings;
    private readonly Dictionary<Drawing, DrawingSheet> _sheets = [];
    private readonly SheetPainter _painter;
    private float _scale = 1;

    public DrawingLibrary(World world)
    {
        _world = world;
        _content = world.Options.Content;
        _drawings = (_content?.GetManifestResourceNames() ?? [])
            .Where(resource => resource.StartsWith(Folder) && resource.EndsWith(Extension))
            .Select(resource => resource[Folder.Length..^Extension.Length])
            .ToDictionary(name => name, name => new Lazy<Drawing>(() => DrawingReader.Read(name, new MemoryStream(ReadFile(name + Extension)))));
        var cacheFolder = world.Options.CacheFolder;
        _painter = new SheetPainter(name => ReadFile(name + Extension), cacheFolder == "" ? null : new SpriteCache(Path.Combine(cacheFolder, "drawings")));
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
            {
                sheet.Paint(value);
                sheet.Loading.Forget();
            }
        }
    }

    /// <summary>A drawing by folder and name, such as "tower/hero".</summary>
    public Drawing this[string name] =>
        _drawings.TryGetValue(name, out var drawing) ? drawing.Value : throw new KeyNotFoundException($"There is no drawing {name}.");

    /// <summary>Ends when all these drawings can be seen; at once if they can already.</summary>
    public async Task<DrawingSet> Load(params IEnumerable<string> names)
    {
        var wanted = names.AsParallel().AsOrdered().Select(name => this[name]).Distinct().ToList();
        var missing = wanted.FindAll(drawing => !_sheets.ContainsKey(drawing));
        if (missing.Count > 0)
            Add(new DrawingSheet(missing, _world, _painter));

        var sheets = wanted.Select(drawing => _sheets[drawing]).Distinct().ToList();
        var set = new DrawingSet(this, sheets);
        foreach (var sheet in sheets)
            await sheet.Loading;
        return set;
    }

    /// <summary>A text file that lies among the drawings, such as "ui/glyphs.json".</summary>
    public string ReadText(string file) => Encoding.UTF8.GetString(ReadFile(file));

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

    private void Add(DrawingSheet sheet)
    {
        foreach (var drawing in sheet.Drawings)
            _sheets.Add(drawing, sheet);
        sheet.Paint(_scale);
    }

    private byte[] ReadFile(string file)
    {
        using var stream = _content?.GetManifestResourceStream(Folder + file) ??
            throw new FileNotFoundException($"There is no {file} among the drawings.");
        var data = new byte[stream.Length];
        stream.ReadExactly(data);
        return data;
    }
}
