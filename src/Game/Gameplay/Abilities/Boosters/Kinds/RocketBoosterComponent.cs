/*
 * Spreads a salvo of rockets over the booster's ReturnTime and gives each a landing point farther
 * from the tower. Activate starts the SpawnRockets routine next to the base activation, and
 * ForceDeactivate cuts it short, so rockets not yet launched stay away. Rockets report back
 * through OnComplete, which shares one sound flag across the salvo.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Sends rockets high up, which rain down one before the other on the road. They carry no buffs.</summary>
public sealed class RocketBoosterComponent : BlockWeaponBoosterComponent
{
    private const float NearestTarget = 2;

    [Inject] private readonly IAudioService _audioService = null!;

    private RocketWeapon _rocketWeapon = null!;
    private bool _explosionSoundPlayed;

    public required Node SpawnPoint { get; init; }

    public required int RocketsCount { get; init; }

    /// <summary>From one landing point to the next.</summary>
    public required float TargetStep { get; init; }

    public override void Initialize(BlockWeapon blockWeapon, EffectsHolder? roadEffectsParent)
    {
        base.Initialize(blockWeapon, roadEffectsParent);
        _rocketWeapon = (RocketWeapon)blockWeapon;
    }

    public override Task<bool> Activate(BoosterType type)
    {
        _explosionSoundPlayed = false;
        // Ends a salvo that is still launching, so that two never run at once.
        StopRoutines();
        StartRoutine(SpawnRockets());
        return base.Activate(type);
    }

    public override void ForceDeactivate()
    {
        StopRoutines();
        base.ForceDeactivate();
    }

    private IEnumerator<Pause> SpawnRockets()
    {
        _audioService.PlaySound(WeaponSoundType.RocketBoosterLaunch);
        for (var i = 0; i < RocketsCount; i++)
        {
            SpawnRocket(i);
            _rocketWeapon.ViewComponent.PlayShotAnimation();
            // The pauses add up to ReturnTime: 6 rockets in 3 seconds leave 0.5 seconds apart.
            // With no rockets the loop is skipped, and nothing is divided by zero.
            yield return Pause.Seconds(ReturnTime / RocketsCount);
        }
    }

    private void SpawnRocket(int index)
    {
        _audioService.PlaySound(WeaponSoundType.RocketLaunch);
        // With a TargetStep of 1.5 the first three rockets aim 2, 3.5 and 5 ahead of the tower.
        var (tower, ahead) = (_rocketWeapon.TowerTransform!, new Vector2(NearestTarget + TargetStep * index, 0));
        var rocket = _rocketWeapon.GetRocket(_rocketWeapon.BulletsHolder.BoosterBullet, SpawnPoint);
        // The target is a function, so each call reads where the tower is at that moment.
        rocket.Initialize(() => tower.Position + ahead, _rocketWeapon, CreateDamageDataForRocket(BoosterType.RocketBooster));
        rocket.OnCompleteCallback = OnComplete;
        rocket.OnEnemyHitCallback = static (enemy, damageData) => enemy.TakeDamage(damageData);
        rocket.StartStrategy(RocketFlightStrategy.BoosterFlight);
    }

    private void OnComplete(RocketBullet rocket)
    {
        // Only the first rocket to complete after an activation is heard.
        if (!_explosionSoundPlayed)
            _audioService.PlaySound(WeaponSoundType.RocketBoosterAirstrike, at: rocket.Node);
        _explosionSoundPlayed = true;
    }
}
