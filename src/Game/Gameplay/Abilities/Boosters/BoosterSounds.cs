/*
 * BoosterService calls Start once before it activates the weapons of a kind and Stop once after
 * the last of them ends, so the number of weapons does not multiply the sound. Kinds without a
 * case pass through silently.
 */
using Zorvel.Data;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>What is heard once for a bought booster, however many weapons take part in it.</summary>
public sealed class BoosterSounds(IAudioService audioService, WeaponLoopSounds loopSounds)
{
    public void Start(BoosterType boosterType)
    {
        switch (boosterType)
        {
            case BoosterType.SawBoost: Play(WeaponSoundType.SawSpecial); break;
            case BoosterType.ShockerBooster: Play(WeaponSoundType.ShockerBoosterAdditional); break;
            case BoosterType.Grenade: Play(WeaponSoundType.Grenade); break;
            // Unlike the single sounds above, this sets a state that lasts until Stop takes it
            // back.
            case BoosterType.MachineGunBoost: loopSounds.MachineGunAudioController.ChangeMachineGunBoosterState(true); break;
        }
    }

    /// <summary>
    /// Also reached when weapons were cut short, because their Activate then returns false and the
    /// wait still ends.
    /// </summary>
    public void Stop(BoosterType boosterType)
    {
        switch (boosterType)
        {
            case BoosterType.MachineGunBoost: loopSounds.MachineGunAudioController.ChangeMachineGunBoosterState(false); break;
            case BoosterType.CryoFlameBooster: loopSounds.CryoFlameAudioController.ChangeBoosterState(false); break;
            case BoosterType.FlamethrowerBoost: loopSounds.FlamethrowerAudioController.ChangeFlamethrowerBoosterState(false); break;
        }
    }

    private void Play(WeaponSoundType sound) => audioService.PlaySound(sound, mixerType: MixerType.Skills);
}
