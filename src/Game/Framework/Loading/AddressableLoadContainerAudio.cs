/*
 * Binds the shared loading, reading and clean-up to sound clips.
 */
namespace Zorvel.Framework.Loading;

public sealed class AddressableLoadContainerAudio(AssetReference<SoundClip>? assetReference)
    : AddressableLoadContainer<SoundClip>(assetReference);
