/*
 * Moves WeaponPoint to a victim and back around the attack clip. TakeAim stores the aim before the
 * attack routine starts, and Strike uses it once the clip has taken over.
 */
using System.Numerics;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Swings his weapon at whatever is lowest on the tower.</summary>
public sealed class ZombieBoss : WalkInBoss
{
    private const float SwingSeconds = 0.8f;
    private const float ReturnSeconds = 1.2f;

    private Vector2 _startWeaponPos;
    private Vector2 _aim;

    /// <summary>Flies to the victim and back; the weapon follows it.</summary>
    public required Node WeaponPoint { get; init; }

    protected override void OnInit()
    {
        base.OnInit();
        _startWeaponPos = WeaponPoint.LocalPosition;
    }

    protected override void TakeAim(IReadOnlyList<Block> blocks, PlayerOnTower? hero)
    {
        Healthable victim = blocks.Count > 0 ? blocks[0] : hero!;
        // Read once per attack, so the swing does not follow a victim that moves later.
        _aim = victim.DamageColliderComponent.DamageableTransform.Position;
    }

    protected override IEnumerable<Pause> Strike()
    {
        var swing = WeaponPoint.TweenPosition(_aim, SwingSeconds).Ease(Ease.OutQuad);
        // The rest may begin only when both the clip and the swing are over, whichever lasts
        // longer.
        while (BossAnimator.IsAttackStateNow(AttackIndex) || swing.IsPlaying)
            yield return Pause.NextFrame;
        // Not waited for, so the weapon returns during the rest.
        WeaponPoint.TweenLocalPosition(_startWeaponPos, ReturnSeconds).Ease(Ease.InOutSine);
    }
}
