/*
 * Binds the shared loading, reading and clean-up to sprites.
 */
namespace Zorvel.Framework.Loading;

public sealed class AddressableLoadContainerSprite(AssetReference<Sprite>? assetReference)
    : AddressableLoadContainer<Sprite>(assetReference);
