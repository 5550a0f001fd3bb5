/*
 * Plays the sound of the shot, then throws one shell and hands it the whole BoosterPower, since
 * the throw itself carries only the attack.
 */
using Zorvel.Data;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>One shell, straight ahead.</summary>
public sealed class PlasmaGunBoosterMechanism(BoosterMechanismData data, IAudioService audioService) : IBoosterMechanism
{
    public void Play(BoosterPower power)
    {
        audioService.PlaySound(WeaponSoundType.PlasmaGunOneShot, mixerType: MixerType.SFX);
        data.Throw<PlasmaGunBoosterProjectile>(power.Attack).InitPlasmaBooster(power);
    }
}
