namespace Zorvel.Framework.Loading;

public sealed class AddressableLoadContainerSceneObject(AssetReference<Template>? assetReference)
    : AddressableLoadContainer<Template>(assetReference)
{
    /// <summary>A place for the template at an address, such as "Levels/Base".</summary>
    public static AddressableLoadContainerSceneObject At(string address) => new(new AssetReference<Template>(address));
}
