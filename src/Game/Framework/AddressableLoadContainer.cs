namespace Zorvel.Framework;

/// <summary>
/// A place in a configuration for an asset that is loaded when it is needed. Each load is cleaned up once, also one that failed.
/// </summary>
public abstract class AddressableLoadContainer(string address)
{
    public string Address => address;

    protected static Assets Assets => World.Current.Assets;

    public abstract Task Load();

    public abstract void CleanUp();

    /// <summary>Bytes that are still to be fetched.</summary>
    public Task<long> GetDownloadSize() => Assets.GetDownloadSize(address);
}

/// <summary>The same for one kind of asset.</summary>
public abstract class AddressableLoadContainer<T>(AssetReference<T> assetReference) : AddressableLoadContainer(assetReference.RuntimeKey)
    where T : class
{
    public override Task Load() => Assets.Load<T>(Address);

    public override void CleanUp() => Assets.Release<T>(Address);

    public T Get() => Assets.Get<T>(Address);
}

public sealed class AddressableLoadContainerAudio(AssetReference<SoundClip> assetReference)
    : AddressableLoadContainer<SoundClip>(assetReference);

/// <summary>A place for an effect: copies of its template play it.</summary>
public sealed class AddressableLoadContainerEffectPlayer(AssetReference<Template> assetReference)
    : AddressableLoadContainer<Template>(assetReference);

public sealed class AddressableLoadContainerSceneObject(AssetReference<Template> assetReference)
    : AddressableLoadContainer<Template>(assetReference)
{
    /// <summary>A place for the template at an address, such as "Levels/Base".</summary>
    public static AddressableLoadContainerSceneObject At(string address) => new(new AssetReference<Template>(address));
}

public sealed class AddressableLoadContainerSprite(AssetReference<Sprite> assetReference)
    : AddressableLoadContainer<Sprite>(assetReference);
