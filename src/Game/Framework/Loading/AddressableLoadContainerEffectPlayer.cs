namespace Zorvel.Framework.Loading;

/// <summary>A place for an effect: copies of its template play it.</summary>
public sealed class AddressableLoadContainerEffectPlayer(AssetReference<Template>? assetReference)
    : AddressableLoadContainer<Template>(assetReference);
