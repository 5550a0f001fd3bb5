using System.Reflection;

namespace Engine;

/// <summary>
/// All drawings of a running game. Their structure can be read at any time; their pictures are there while a set holds them.
/// </summary>
public sealed class DrawingLibrary : IDisposable
{
    private const string Folder = "Drawings/";

    private readonly World _world;
    private readonly Assembly? _content;
    private readonly Dictionary<string, Lazy<Drawing>> _drawings;
    private readonly Dictionary<string, DrawingSheet> _sheets = [];
    private readonly Dictionary<string, DrawingSheet> _gathered = [];
    private readonly SheetPainter _painter;
    private float _scale;

    public DrawingLibrary(World world)
    {
        _world = world;
        _content = world.Options.Content;
        _drawings = NamesIn(_content).ToDictionary(static name => name, name => new Lazy<Drawing>(() => StoredDrawing.Read(name, Open(name))));
        _scale = FittingScale;
        world.Screen.Resized += Rescale;
        var cache = world.Options.CacheFolder is { Length: > 0 } folder ? new CacheFolder(Path.Combine(folder, CacheFolder.Drawings)) : null;
        _painter = new SheetPainter(Open, cache == null ? null : new SpriteCache(cache, HashOf));
    }

    public IReadOnlyCollection<string> Names => _drawings.Keys;

    /// <summary>All drawings that a part of the program carries.</summary>
    public static IEnumerable<string> NamesIn(Assembly? content) => (content?.GetManifestResourceNames() ?? [])
        .Where(static resource => resource.StartsWith(Folder, StringComparison.Ordinal) && resource.EndsWith(StoredDrawing.Extension, StringComparison.Ordinal))
        .Select(static resource => resource[Folder.Length..^StoredDrawing.Extension.Length]);

    /// <summary>Those whose pictures are in memory or on their way.</summary>
    public IReadOnlyCollection<string> Loaded => _sheets.Keys;

    /// <summary>Pixels for a drawing unit: in quarters, so that a window may change a little without painting all again.</summary>
    private float FittingScale => Math.Max(1, MathF.Ceiling(_world.Screen.PixelsPerUnit * 4 - 0.01f)) / 4;

    /// <summary>A drawing by folder and name, such as "tower/hero".</summary>
    public Drawing this[string name]
    {
        get
        {
            _world.Assets.Needs?.Drawings.Add(name);
            return Find(name);
        }
    }

    /// <summary>The same only to be measured: it is loaded with nobody. Any thread may ask.</summary>
    public Drawing Find(string name) =>
        _drawings.TryGetValue(name, out var drawing) ? drawing.Value : throw Unknown(name);

    /// <summary>Ends when all these drawings can be seen; at once if they can already.</summary>
    public async Task<DrawingSet> Load(params IEnumerable<string> names)
    {
        var set = Hold(names);
        try
        {
            await set.UntilSeen();
        }
        catch
        {
            set.Dispose();
            throw;
        }
        return set;
    }

    /// <summary>
    /// Lets these drawings be seen as soon as they are painted. Of several who wait for the same pages only the first goes on in the
    /// frame in which they come, so whoever need not wait should not.
    /// </summary>
    public DrawingSet Hold(params IEnumerable<string> names)
    {
        var wanted = names.Distinct().ToList();
        if (wanted.Find(name => !_drawings.ContainsKey(name)) is { } unknown)
            throw Unknown(unknown);
        foreach (var missing in wanted.FindAll(name => !_sheets.ContainsKey(name)))
            Gather(missing);
        return new DrawingSet(this, [.. wanted.Select(name => _sheets[name]).Distinct()]);
    }

    /// <summary>A whole drawing as a picture of its own, for what is shown outside the game. Any thread may ask.</summary>
    public Pixels Paint(string name, int width, int height)
    {
        var picture = new Pixels(width, height);
        _painter.PaintWhole(Find(name), new PixelArea(picture, 0, 0, width, height));
        return picture;
    }

    /// <summary>A text file that lies among the drawings, such as "ui/glyphs.json".</summary>
    public string ReadText(string file)
    {
        using var text = new StreamReader(OpenFile(file));
        return text.ReadToEnd();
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
        Close(sheet);
        foreach (var name in sheet.Names)
            _sheets.Remove(name);
        sheet.Release();
    }

    private static KeyNotFoundException Unknown(string name) => new($"There is no drawing {name}.");

    private void Rescale()
    {
        if (_scale == FittingScale)
            return;
        _scale = FittingScale;
        foreach (var sheet in _sheets.Values.Distinct().Except(_gathered.Values))
        {
            sheet.Paint(_scale);
            sheet.Loading.Forget();
        }
    }

    /// <summary>
    /// What is asked for in one moment, by whomever, comes onto the same pages. A folder within a folder has pages of its own,
    /// so that nothing else keeps its pictures in memory.
    /// </summary>
    private void Gather(string name)
    {
        var folder = FolderOfItsOwn(name);
        if (!_gathered.TryGetValue(folder, out var sheet))
        {
            _gathered.Add(folder, sheet = new DrawingSheet(_world, _painter));
            sheet.PaintSoon(() => Close(sheet) ? _scale : null);
        }
        sheet.Add(name);
        _sheets.Add(name, sheet);
    }

    private static string FolderOfItsOwn(string name) => name.AsSpan().Count('/') > 1 ? name[..name.LastIndexOf('/')] : "";

    /// <summary>Lets nothing more come onto a sheet; false if it was closed already.</summary>
    private bool Close(DrawingSheet sheet)
    {
        var folder = FolderOfItsOwn(sheet.Names[0]);
        return _gathered.GetValueOrDefault(folder) == sheet && _gathered.Remove(folder);
    }

    private Stream Open(string name) => OpenFile(name + StoredDrawing.Extension);

    private byte[] HashOf(string name)
    {
        using var file = Open(name);
        return StoredDrawing.HashOf(file);
    }

    private Stream OpenFile(string file) =>
        _content?.GetManifestResourceStream(Folder + file) ?? throw new FileNotFoundException($"There is no {file} among the drawings.");
}
