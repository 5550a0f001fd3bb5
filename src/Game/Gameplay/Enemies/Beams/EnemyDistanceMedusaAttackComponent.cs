using System.Numerics;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The beam of a medusa, which its attack clip switches on and off.</summary>
public sealed class EnemyDistanceMedusaAttackComponent : BeamSource
{
    private const float FlashSeconds = 0.04f;

    private MedusaEnemyAttacker? _medusaEnemyAttacker;

    public void Init(MedusaEnemyAttacker medusaEnemyAttacker) => _medusaEnemyAttacker = medusaEnemyAttacker;

    /// <summary>A new point at every call, so that the end of the beam dances.</summary>
    public void SetTarget(Healthable target) =>
        AimPoint = target.DamageColliderComponent.Center + new Vector2(RandomExtensions.GetRandom(0.4f, 0.9f), 0);

    public void ShotEventFromAnimator()
    {
        if (_medusaEnemyAttacker is not { CanStrike: true } attacker || !attacker.DealDamage())
            return;
        World.Events.Add(attacker.Node.Name, "beams");
        Beam.Show(FlashSeconds);
    }

    public void StopShotEventFromAnimator() => Beam.Hide(FlashSeconds);

    public override void LateUpdate()
    {
        if (_medusaEnemyAttacker is not { CanStrike: true })
        {
            AimPoint = null;
            StopShotEventFromAnimator();
        }
        base.LateUpdate();
        if (AimPoint is { } point)
            Beam.EndAt(Vector2.Distance(Muzzle.Position, point), isHit: true);
    }
}
