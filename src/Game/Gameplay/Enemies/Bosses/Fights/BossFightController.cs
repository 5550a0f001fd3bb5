using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Enemies;

/// <summary>What all fights against a boss share: he holds the tower up, and regular enemies may stand by him. They drop no coins.</summary>
public abstract class BossFightController(Container container, BossFactory bossFactory) : CrowdController(container)
{
    /// <summary>None before he comes. He goes with the level.</summary>
    public BaseBoss? Boss { get => Exists(field) ? field : null; private set; }

    public override StopData StopObject => Boss is { IsComing: true } boss
        ? new StopData
        {
            IsExist = true,
            CurrentPos = boss.Node.Position,
            DistanceBeforeStop = boss.IsBossUnmoved ? 5 : 10,
            BreakingDistance = boss.IsBossUnmoved ? 0 : 2,
            BreakingSpeed = 0.05f,
            PlayerMustWaiting = true,
        }
        : default;

    /// <summary>Weapons aim at him only after his entrance.</summary>
    protected BaseBoss? ReadyBoss => Boss is { IsReady: true } boss ? boss : null;

    public override void Move()
    {
        Boss?.Move();
        base.Move();
    }

    public override void AttackCheck(IReadOnlyList<Block> blocksList, Healthable towerPlayerOnTower)
    {
        Boss?.AttackCheck(blocksList, towerPlayerOnTower as PlayerOnTower);
        if (Boss?.HealthComponent.IsAlive.Value != false)
            base.AttackCheck(blocksList, towerPlayerOnTower);
    }

    public override void UpdateEffects() => Roster.UpdateEffects(Boss);

    public override void HoldBreath(bool isHeld)
    {
        base.HoldBreath(isHeld);
        Boss?.BossAnimator.SetPace(isHeld ? 0 : 1);
    }

    public override void CheerAt(Vector2 fallen)
    {
        base.CheerAt(fallen);
        Boss?.BossAnimator.LaughOn();
    }

    /// <inheritdoc cref="BossFactory.CreateBoss"/>
    protected BaseBoss SpawnBoss(BossConfig config, int levelShowNumber, float receivedDamage) =>
        Boss = bossFactory.CreateBoss(config, Level, levelShowNumber, receivedDamage, SpawnEnemyManually);
}
