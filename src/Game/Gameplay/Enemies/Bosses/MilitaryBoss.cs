/*
 * Varies the attack cycle of WalkInBoss by how many blocks still stand. AttackCheck in the base
 * class calls ChooseAttack and then TakeAim, which moves BulletsTarget over the tower for the gun
 * to follow. The stamp takes no aim and hurts by overlap instead, so AttackIndex decides which way
 * of hurting applies.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Rakes a tall tower with his gun and stamps on it, in turns; at a short one he only shoots.</summary>
public sealed class MilitaryBoss : WalkInBoss, ILateUpdate
{
    /// <summary>
    /// These index both Config.Attacks and the animator's attack states, so they must match the
    /// order of the table.
    /// </summary>
    private const int Rake = 0;
    private const int Melee = 1;
    private const int AtHero = 2;
    private const float AimingDelay = 0.3f;
    private const float TimeToTargetBlock = 0.6f;
    private const float TimeToTargetHero = 0.35f;

    /// <summary>Fires while his clips keep it awake.</summary>
    public required BulletsHolder BulletsHolder { get; init; }

    /// <summary>What his gun points at.</summary>
    public required Node BulletsTarget { get; init; }

    public required Node HealthBarFollowPoint { get; init; }

    /// <summary>
    /// Holds through the rest after a stamp too, until the next attack is chosen.
    /// </summary>
    protected override bool HitsByOverlap => AttackIndex == Melee;

    protected override IEnumerable<SoundType> FightSounds => [.. base.FightSounds, SoundType.MilitaryBossAttackShot];

    public void LateUpdate()
    {
        // BossFactory takes this bar away from the bosses it makes; then there is nothing to move.
        if (HealthView.HealthBar is { } bar)
            bar.Node.Position = HealthBarFollowPoint.Position;
    }

    protected override void OnInit()
    {
        base.OnInit();
        var bulletDamage = new DamageData(Stats.GetBulletDamage(Config), DamageType.DirectHit);
        BulletsHolder.Init(null, Node.GetInParents<LevelData>()?.RoadEffectsPool, PlayBulletSound, () => bulletDamage);
    }

    /// <summary>
    /// The counter rises only after the choice: with three blocks, counts 0, 1, 2 give Rake, Melee,
    /// Rake. A single block at count 0 falls through to AtHero, as does a bare tower at any count.
    /// </summary>
    protected override int ChooseAttack(int blocks) => blocks switch
    {
        >= 2 => AttackIndexCounter % 2 == 0 ? Rake : Melee,
        1 when AttackIndexCounter > 0 => Rake,
        _ => AtHero,
    };

    protected override void TakeAim(IReadOnlyList<Block> blocks, PlayerOnTower? hero)
    {
        if (AttackIndex == Melee)
            return;
        var heroPoint = hero?.DamageColliderComponent.Center;
        // Without blocks, HasVictim lets an attack begin only if the hero lives, so heroPoint is
        // set here.
        if (blocks.Count == 0)
            AimAt(heroPoint!.Value, TimeToTargetHero, Ease.OutQuad);
        else
            Sweep(blocks.Count > 1 ? blocks[1].Bounds.Center : heroPoint ?? blocks[0].TopPos, blocks[0].Bounds.Center);
    }

    /// <summary>
    /// Reaches the second point after 0.3 + 0.6 + 0.6 = 1.5 s.
    /// </summary>
    private void Sweep(Vector2 from, Vector2 to) => World.Tweens.Sequence().LinkedTo(this)
        .Wait(AimingDelay)
        .Append(AimAt(from, TimeToTargetBlock, Ease.OutCubic))
        .Append(AimAt(to, TimeToTargetBlock, Ease.InOutSine));

    private Tween AimAt(Vector2 point, float seconds, Easing easing) => BulletsTarget.TweenPosition(point, seconds).Ease(easing);

    private void PlayBulletSound() => Play(SoundType.MilitaryBossAttackShot);
}

/// <summary>A bullet that flies the other way: it hits blocks and the hero.</summary>
public sealed class BossBullet : Bullet
{
    protected override WeaponLayersType Layers => WeaponLayersType.playerTower;
}
