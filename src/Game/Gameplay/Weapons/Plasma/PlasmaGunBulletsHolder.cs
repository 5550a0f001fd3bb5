using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The barrel of a plasma gun: it fires one ball when it is told to, and knows how many a volley has.</summary>
public sealed class PlasmaGunBulletsHolder : Component
{
    private const int BulletsReady = 40;

    [Inject] private readonly IBulletsService _bulletsService = null!;
    [Inject] private readonly WeaponConfigList _weaponConfigList = null!;

    private BulletShootingMechanism? _shootingMechanism;
    private int _defaultBulletsCountToShoot;

    public required Template BulletTemplate { get; init; }

    /// <summary>The muzzle.</summary>
    public required Node BulletPoint { get; init; }

    public required float Speed { get; init; }

    public int BulletsCountToShoot { get; private set; }

    /// <summary>By how many shots a volley may grow, and how likely that is.</summary>
    public (int Count, float Chance) AdditionalBulletsCount { get; private set; }

    public void Init(Weapon weapon, EffectsHolder? roadEffectsParent, Action onBulletFired)
    {
        var config = (PlasmaGunWeaponConfig)_weaponConfigList.GetWeaponConfig(WeaponType.PlasmaGun);
        BulletsCountToShoot = _defaultBulletsCountToShoot = config.BulletsToShoot;
        _bulletsService.WarmUp(BulletTemplate, BulletsReady);
        _shootingMechanism = new BulletShootingMechanism(new BulletShootingMechanismData(
            () => _bulletsService.Get(BulletTemplate), BulletPoint, Speed, FramesCooldown: 0, weapon,
            () => weapon.CreateDamageData(WeaponType.PlasmaGun), roadEffectsParent, onBulletFired));
    }

    public void ForceShoot() => _shootingMechanism?.StartAttackFlow();

    /// <summary>So many more than without a buff.</summary>
    public void SetBulletsCount(int count) => BulletsCountToShoot = _defaultBulletsCountToShoot + count;

    public void SetAdditionalBulletsCount(int count, float chance) => AdditionalBulletsCount = (count, chance);

    /// <summary>Once for each volley.</summary>
    public int CalculateAdditionalBullets() =>
        RandomExtensions.GetRandom(0f, 1f) <= AdditionalBulletsCount.Chance ? AdditionalBulletsCount.Count : 0;

    /// <summary>Never fires again.</summary>
    public void Deactivate() => _shootingMechanism = null;
}
