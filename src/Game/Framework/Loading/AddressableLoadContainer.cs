namespace Zorvel.Framework.Loading;

/// <summary>A place in a configuration for an asset that is loaded when it is needed.</summary>
public abstract class AddressableLoadContainer(AssetReference? assetReference)
{
    public bool IsValid => assetReference is { RuntimeKeyIsValid: true };

    public string Address => assetReference?.RuntimeKey ?? "";

    protected static IAddressableLoadService LoadService => World.Current.Container.Resolve<IAddressableLoadService>();

    public abstract Task Load();

    public abstract void CleanUp();

    /// <summary>Bytes that are still to be fetched.</summary>
    public Task<long> GetDownloadSize() => LoadService.GetDownloadSizeOfReference(Needed(assetReference));

    protected static TReference Needed<TReference>(TReference? reference) where TReference : AssetReference =>
        reference ?? throw new InvalidOperationException("The place for this asset is empty.");
}

/// <summary>The same for one kind of asset. Each load is cleaned up once.</summary>
public abstract class AddressableLoadContainer<T>(AssetReference<T>? assetReference) : AddressableLoadContainer(assetReference)
    where T : class
{
    private AssetContainer<T>? _assetContainer;

    public override async Task Load() => _assetContainer = await LoadService.Load(Needed(assetReference));

    public override void CleanUp() => LoadService.Release(Needed(assetReference));

    public T Get() => _assetContainer?.Asset ?? throw new InvalidOperationException($"{assetReference} is not loaded.");
}
