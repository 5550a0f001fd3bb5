/*
 * Replaces the launcher's hit strategy with one that gets the launcher, the buff's data and the
 * audio service, which must therefore be injected before Initialize.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Small rockets leap out of each explosion.</summary>
public sealed class SpawnNewRocketsAfterHitBuff(NewRocketsAfterHitBuffData data) : BuffComponent
{
    [Inject] private readonly IAudioService _audioService = null!;

    public override void Initialize()
    {
        var launcher = Node.Need<RocketWeapon>();
        launcher.HitStrategy = new RocketSpawnNewAfterHitStrategy(launcher, data, _audioService);
    }
}
