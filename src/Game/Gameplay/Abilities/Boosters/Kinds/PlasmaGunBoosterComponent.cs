using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Turns the gun to the road and fires a shell full of acid.</summary>
public sealed class PlasmaGunBoosterComponent : ThrowingBoosterComponent
{
    private const int StepsToAim = 7;
    private const float AgainstLevelBoss = 42;

    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly IZorvelRuntimeService _runtimeService = null!;

    /// <summary>What the pool deals at each tick, as a part of the gun's attack.</summary>
    public float AcidDamageModifier { get; init; } = 0.05f;

    /// <summary>The same for each flying bubble.</summary>
    public float FlyBubbleDamageModifier { get; init; } = 1;

    protected override IBoosterMechanism CreateMechanism() => new PlasmaGunBoosterMechanism(MechanismData, _audioService);

    protected override void Throw(BoosterType type) => StartRoutine(SpawnBooster(type));

    private IEnumerator<Pause> SpawnBooster(BoosterType type)
    {
        var gun = (PlasmaGunWeapon)BlockWeapon;
        gun.SetBoosterState(true);
        for (var step = 0; step < StepsToAim; step++)
            yield return Pause.NextStep;
        var weaponDamage = BoosterDamage.GetWeaponDamage(type, gun.WeaponData);
        var attack = GetAttackPower(type) * (_runtimeService.CurrentEnemiesController is BossInLevelController ? AgainstLevelBoss : 1);
        Mechanism.Play(new BoosterPower(attack, weaponDamage * AcidDamageModifier, weaponDamage * FlyBubbleDamageModifier));
        gun.SetBoosterState(false);
    }
}
