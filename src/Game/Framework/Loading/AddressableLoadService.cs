/*
 * Load finds or makes the entry of a reference, raises its count and waits for its container.
 * Release lowers the count and, at zero, drops the entry and cleans up, so a later load starts
 * with a new container.
 */
namespace Zorvel.Framework.Loading;

/// <summary>Counts by reference: two references to the same asset are two entries.</summary>
public sealed class AddressableLoadService(World world) : IAddressableLoadService
{
    private readonly Dictionary<AssetReference, AssetContainersData> _assetContainers = [];

    public async Task<AssetContainer<T>> Load<T>(AssetReference<T> assetReference) where T : class
    {
        if (!_assetContainers.TryGetValue(assetReference, out var data))
            _assetContainers.Add(assetReference, data = new(new AssetContainer<T>(assetReference, world.Assets)));
        // Raised before the wait, so that another user's release during the load cannot bring the
        // count to zero.
        data.ReferenceCount++;
        var container = (AssetContainer<T>)data.Container;
        await container.WarmUp();
        return container;
    }

    public void Release<T>(AssetReference<T> assetReference) where T : class
    {
        // An unknown reference is ignored. After two loads the first release leaves 1 and returns
        // here.
        if (!_assetContainers.TryGetValue(assetReference, out var data) || --data.ReferenceCount > 0)
            return;
        _assetContainers.Remove(assetReference);
        ((AssetContainer<T>)data.Container).Cleanup();
    }

    public Task<long> GetDownloadSizeOfReference(AssetReference assetReference) =>
        world.Assets.GetDownloadSize(assetReference.RuntimeKey);

    private sealed class AssetContainersData(object container)
    {
        public object Container => container;
        public int ReferenceCount { get; set; }
    }
}
