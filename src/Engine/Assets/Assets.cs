namespace Engine;

/// <summary>
/// What the game loads by address while it runs. A template or scene brings the drawings and sounds that its
/// objects asked for when they were built, and those of the templates they copy.
/// </summary>
public sealed class Assets
{
    private readonly World _world;
    private readonly Lazy<Catalog> _catalog;
    private readonly Dictionary<string, Template> _templates = [];
    private readonly Dictionary<(Type Kind, string Address), SharedAsset> _shared = [];

    internal Assets(World world)
    {
        _world = world;
        _catalog = new Lazy<Catalog>(() => new Catalog(world.Options.Content));
    }

    /// <summary>Lets a test or a developer play as if some assets lay on a server. None do otherwise.</summary>
    public RemoteAssets? Remote { get; set; }

    /// <summary>How many assets are held.</summary>
    public int Count => _shared.Count;

    /// <summary>Where those that are just being built put what they ask for.</summary>
    internal AssetNeeds? Needs { get; private set; }

    /// <summary>Reads the catalogs of the content, so that the first load need not wait for it.</summary>
    public Task Initialize() => _world.Workers.Run(() => _catalog.Value);

    /// <summary>The catalogs on the server that are newer than those here.</summary>
    public Task<IReadOnlyList<string>> CheckForCatalogUpdates() => Task.FromResult(Remote?.NewCatalogs ?? []);

    public async Task UpdateCatalogs(IReadOnlyList<string> catalogs)
    {
        if (Remote != null)
            await Remote.Update(catalogs, _world);
    }

    /// <summary>Bytes that would have to be fetched from a server first.</summary>
    public Task<long> GetDownloadSize(string address) => Task.FromResult(Remote?.SizeOf(address) ?? 0);

    /// <summary>
    /// Ends when the asset can be used, at once if somebody holds it already. Each load is to be released once, also one that failed.
    /// Those who wait for the same asset share one request, and its failure reaches all of them; the next load tries again.
    /// </summary>
    public async Task<T> Load<T>(string address) where T : class
    {
        var key = (typeof(T), address);
        if (!_shared.TryGetValue(key, out var shared))
            _shared.Add(key, shared = new SharedAsset { Loading = Fetch(typeof(T), address) });
        else if (shared.Loading is { IsCompleted: true, IsCompletedSuccessfully: false })
            shared.Loading = Fetch(typeof(T), address);
        shared.Users++;
        return (T)(await shared.Loading).Asset;
    }

    /// <summary>What somebody has loaded and still holds.</summary>
    public T Get<T>(string address) where T : class =>
        _shared.GetValueOrDefault((typeof(T), address)) is { Loading.IsCompletedSuccessfully: true } shared
            ? (T)shared.Loading.Result.Asset
            : throw new InvalidOperationException($"{address} is not loaded.");

    /// <summary>The last one to release an asset unloads it.</summary>
    public void Release<T>(string address) where T : class
    {
        var key = (typeof(T), address);
        if (!_shared.TryGetValue(key, out var shared) || --shared.Users > 0)
            return;
        _shared.Remove(key);
        shared.Release().Forget();
    }

    /// <summary>
    /// A template that objects copy by themselves, for their own recipes: <c>new Gun { Bullet = world.Assets.Template(Bullets.Pellet) }</c>.
    /// It is loaded with them.
    /// </summary>
    public Template Template(Func<World, Node> template) => TemplateAt(Catalog.AddressOf(template.Method));

    /// <summary>The same for one of a family.</summary>
    public Template Template(Func<World, string, Node> family, string name) => TemplateAt($"{Catalog.AddressOf(family.Method)}/{name}");

    internal Func<IEnumerable<Node>> SceneAt(string name)
    {
        var build = _catalog.Value.Scene(name);
        return () => build(_world);
    }

    /// <summary>Builds something and notes what that asks for.</summary>
    internal (T Built, AssetNeeds Needs) Note<T>(Func<T> build)
    {
        var outer = Needs;
        var needs = Needs = new AssetNeeds();
        try
        {
            var built = build();
            var read = new HashSet<Template>();
            while (needs.Templates.FirstOrDefault(read.Add) is { } template)
                template.Build();
            return (built, needs);
        }
        finally
        {
            Needs = outer;
        }
    }

    /// <summary>Loads drawings and sounds, and keeps them until the result is disposed.</summary>
    internal async Task<IDisposable> Hold(AssetNeeds needs)
    {
        Remote?.Deliver(needs.Sounds);
        var drawings = _world.Drawings.Load(needs.Drawings);
        try
        {
            await Task.WhenAll([drawings, .. needs.Sounds.Select(Load<SoundClip>)]);
        }
        catch
        {
            Release();
            throw;
        }
        return new Holding(Release);

        void Release()
        {
            if (drawings.IsCompletedSuccessfully)
                drawings.Result.Dispose();
            foreach (var sound in needs.Sounds)
                Release<SoundClip>(sound);
        }
    }

    /// <summary>Brings something from the server, if it lies there.</summary>
    internal Task Fetch(string address) => Remote?.Fetch(address, _world) ?? Task.CompletedTask;

    private async Task<(object Asset, IDisposable Holds)> Fetch(Type kind, string address)
    {
        await Fetch(address);
        if (kind == typeof(SoundClip))
            return (await _world.Audio.Load(address), new Holding(() => _world.Audio.Unload(address)));
        if (kind == typeof(Template))
            await _catalog.Value.Prepare(_world, address);
        var (asset, needs) = Note(() => Find(kind, address));
        return (asset, await Hold(needs));
    }

    private object Find(Type kind, string address)
    {
        if (kind == typeof(Template))
            return TemplateAt(address);
        if (kind == typeof(Drawing))
            return _world.Drawings[address];
        if (kind == typeof(Sprite))
            return SpriteAt(address);
        throw new ArgumentException($"{kind.Name} is no kind of asset.");
    }

    private Sprite SpriteAt(string address) => address.Split(AssetReference.PartMark) is [var drawing, var part]
        ? _world.Drawings[drawing][part].Sprites[0].Sprite
        : _world.Drawings[address].Whole;

    private Template TemplateAt(string address)
    {
        if (!_templates.TryGetValue(address, out var template))
        {
            var build = _catalog.Value.Template(address);
            _templates.Add(address, template = new Template(address[(address.LastIndexOf('/') + 1)..], () => build(_world)));
        }
        Needs?.Templates.Add(template);
        return template;
    }

    private sealed class Holding(Action release) : IDisposable
    {
        public void Dispose() => release();
    }
}

/// <summary>An asset that several hold, and what it needs to be seen and heard.</summary>
internal sealed class SharedAsset
{
    public int Users { get; set; }

    public required Task<(object Asset, IDisposable Holds)> Loading { get; set; }

    /// <summary>Gives back what it holds, as soon as that is there.</summary>
    public async Task Release()
    {
        await Task.WhenAny(Loading);
        if (Loading.IsCompletedSuccessfully)
            Loading.Result.Holds.Dispose();
    }
}

/// <summary>What objects asked for while they were built, and so need to be seen and heard.</summary>
internal sealed class AssetNeeds
{
    public HashSet<string> Drawings { get; } = [];
    public HashSet<string> Sounds { get; } = [];

    /// <summary>Templates that these objects will copy.</summary>
    public HashSet<Template> Templates { get; } = [];
}
