namespace Zorvel.Framework.Loading;

public sealed class AddressableLoadContainerSceneObject(AssetReference<Template>? assetReference)
    : AddressableLoadContainer<Template>(assetReference);
