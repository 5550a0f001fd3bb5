using Zorvel.Data;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Lets a clip be heard.</summary>
public sealed class PlaySoundForAnimationEvent : Component
{
    [Inject] private readonly IAudioService _audioService = null!;

    public required SoundType SoundTypeToPlay { get; init; }

    /// <summary>Called by the clip.</summary>
    public void PlaySound() => _audioService.PlaySound(SoundTypeToPlay);
}
