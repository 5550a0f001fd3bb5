using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Enemies;

/// <summary>What all fights against a boss share: he holds the tower up, and regular enemies may stand by him. They drop no coins.</summary>
public abstract class BossFightController : CrowdController
{
    [Inject] private readonly BaseBossFactory _bossFactory = null!;
    [Inject] private readonly CameraFollowService _cameraFollowService = null!;
    [Inject] private readonly EnemiesDamageNumbersService _damageNumbersService = null!;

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

    public override void UpdateEffects()
    {
        base.UpdateEffects();
        if (Boss is { } boss)
            _damageNumbersService.UpdateEffects(boss);
    }

    /// <param name="levelShowNumber">The step with which his health grows.</param>
    protected BaseBoss SpawnBoss(int levelShowNumber) =>
        Boss = _bossFactory.CreateBoss(_cameraFollowService.MaxWorldXPos, Level, levelShowNumber, SpawnEnemyManually);
}
