namespace Zorvel.Framework.Loading;

/// <summary>
/// Loads assets and counts who uses them. Whoever loads a reference releases it once; the last release unloads the asset.
/// </summary>
public interface IAddressableLoadService
{
    /// <summary>Counts the reference before it waits. If the load fails the count stays, and the next load tries again.</summary>
    Task<AssetContainer<T>> Load<T>(AssetReference<T> assetReference) where T : class;

    void Release<T>(AssetReference<T> assetReference) where T : class;

    /// <summary>Bytes that are still to be fetched.</summary>
    Task<long> GetDownloadSizeOfReference(AssetReference assetReference);
}
