using Zorvel.Data;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The barrel of a gun: it fires as long as it is enabled.</summary>
public sealed class BulletsHolder : Component, IFixedUpdate
{
    private const int BulletsReady = 40;

    [Inject] private readonly IBulletsService _bulletsService = null!;

    private IShootingMechanism? _shootingMechanism;

    public required Template BulletTemplate { get; init; }

    /// <summary>The muzzle.</summary>
    public required Node BulletPoint { get; init; }

    public required float Speed { get; init; }

    /// <summary>Physics steps from one shot to the next.</summary>
    public int FramesCooldown { get; init; } = 5;

    /// <summary>What mechanisms of this gun are made from.</summary>
    public BulletShootingMechanismData? BulletShootingMechanismData { get; private set; }

    /// <param name="damageDataFunc">Makes the record of one bullet.</param>
    public void Init(Weapon? weapon, EffectsHolder? roadEffectsParent, Action? onBulletFired, Func<DamageData> damageDataFunc)
    {
        _bulletsService.WarmUp(BulletTemplate, BulletsReady);
        BulletShootingMechanismData = new BulletShootingMechanismData(
            () => _bulletsService.Get(BulletTemplate), BulletPoint, Speed, FramesCooldown, weapon,
            damageDataFunc, roadEffectsParent, onBulletFired);
        ReplaceMechanism(new BulletShootingMechanism(BulletShootingMechanismData));
    }

    public void ReplaceMechanism(IShootingMechanism mechanism) => _shootingMechanism = mechanism;

    /// <summary>Never fires again.</summary>
    public void Deactivate() => _shootingMechanism = null;

    public void FixedUpdate() => _shootingMechanism?.Update();

    protected override void OnEnable() => _shootingMechanism?.StartAttackFlow();
}
