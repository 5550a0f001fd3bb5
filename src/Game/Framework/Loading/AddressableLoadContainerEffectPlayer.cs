namespace Zorvel.Framework.Loading;

/// <summary>A place for an effect: copies of its template have an <see cref="Services.Effects.EffectPlayer"/>.</summary>
public sealed class AddressableLoadContainerEffectPlayer(AssetReference<Template>? assetReference)
    : AddressableLoadContainer<Template>(assetReference);
