namespace Zorvel.Framework.Loading;

/// <summary>One asset while it is used.</summary>
public sealed class AssetContainer<T>(AssetReference<T> reference, Assets assets) where T : class
{
    private Task? _loading;

    /// <summary>None before it is loaded and after it was given back.</summary>
    public T? Asset { get; private set; }

    /// <summary>Ends at once if the asset is here; those who wait for it share one request.</summary>
    public Task WarmUp() => _loading is { IsFaulted: false } loading ? loading : _loading = Load();

    public void Cleanup()
    {
        if (_loading == null)
            return;
        GiveBack(_loading).Forget();
        _loading = null;
    }

    private async Task Load() => Asset = await assets.Load<T>(reference.RuntimeKey);

    /// <summary>An asset that is still on its way is given back when it comes.</summary>
    private async Task GiveBack(Task loading)
    {
        try
        {
            await loading;
        }
        catch
        {
            return;
        }
        Asset = null;
        assets.Release<T>(reference.RuntimeKey);
    }
}
