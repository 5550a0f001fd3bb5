using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>A thrown blade. It cuts through walkers, and shatters on a nest, a boss or the road.</summary>
public sealed class SawBoosterProjectile : BoosterProjectile
{
    [Inject] private readonly IBulletsService _bulletsService = null!;

    public required float VectorPower { get; init; }

    /// <summary>Only seen; it hurts nobody.</summary>
    public required Template OnBoosterHitBlow { get; init; }

    protected override bool StopsAtRoad => true;

    protected override void StartMove() => Node.Need<Body>().AddImpulse(Node.Right * VectorPower);

    protected override bool StopsAt(Healthable enemy) => enemy is EnemyTower or BaseBoss;

    protected override void Burst()
    {
        _bulletsService.Get<Blow>(OnBoosterHitBlow, Node.Position).Init(new BoosterDamageData(DamageData.BoosterType, DamageType.AOE));
        base.Burst();
    }
}
