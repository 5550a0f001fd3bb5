using Zorvel.Data;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Throws a pair of boomerangs, which cut on their way out and on their way back.</summary>
public sealed class BoomerangBoosterComponent : ThrowingBoosterComponent
{
    [Inject] private readonly IAudioService _audioService = null!;

    protected override int Count => 2;

    protected override IBoosterMechanism CreateMechanism() =>
        new MultipleBoomerangBoosterMechanism(MechanismData, extraDamageFactor: 1, extraBulletsCount: 0);

    protected override void Throw(BoosterType type)
    {
        _audioService.PlaySound(WeaponSoundType.BoomerangBoosterAttack, mixerType: MixerType.SFX);
        base.Throw(type);
    }
}
