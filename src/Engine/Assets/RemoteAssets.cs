namespace Engine;

/// <summary>Assets as they behave on a server: they have a size, take time to come, and need a connection.</summary>
public sealed class RemoteAssets
{
    private readonly HashSet<string> _fetched = [];

    /// <summary>Which addresses lie on the server; all by default.</summary>
    public Func<string, bool> IsRemote { get; init; } = static _ => true;

    /// <summary>Real seconds that each asset takes.</summary>
    public float Seconds { get; set; } = 1;

    /// <summary>The size of each asset.</summary>
    public long Bytes { get; set; } = 1 << 20;

    /// <summary>Catalogs that changed on the server since the game was made.</summary>
    public IReadOnlyList<string> NewCatalogs { get; set; } = [];

    internal long SizeOf(string address) => IsRemote(address) && !_fetched.Contains(address) ? Bytes : 0;

    internal async Task Fetch(string address, World world)
    {
        if (SizeOf(address) == 0)
            return;
        await Answer(address, world);
        _fetched.Add(address);
    }

    /// <summary>These came along with something else.</summary>
    internal void Deliver(IEnumerable<string> addresses) => _fetched.UnionWith(addresses);

    internal async Task Update(IReadOnlyList<string> catalogs, World world)
    {
        foreach (var catalog in catalogs)
            await Answer(catalog, world);
        NewCatalogs = [.. NewCatalogs.Except(catalogs)];
    }

    private async Task Answer(string address, World world)
    {
        await world.Waits.RealSeconds(Seconds);
        if (!world.Network.IsReachable)
            throw new IOException($"{address} could not be fetched: there is no network connection.");
    }
}
