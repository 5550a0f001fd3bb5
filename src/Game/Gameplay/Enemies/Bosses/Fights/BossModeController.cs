using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Coins;

namespace Zorvel.Gameplay.Enemies;

/// <summary>A fight of the boss mode. Every hit on the boss is saved and may bring coins; no weapon aims at those whom he brings along.</summary>
public sealed class BossModeController(
    IBossProgress bossProgress, GeneralProgressService generalProgressService, InLevelCoinsService inLevelCoinsService) : BossFightController
{
    private readonly Healthable[] _theBoss = new Healthable[1];

    /// <summary>After <see cref="BaseEnemiesController.OnCompleteAction"/>.</summary>
    public event Action? OnBossDied;

    /// <summary>After each hit that he has survived is saved.</summary>
    public event Action? OnBossDamageTaken;

    protected override int StageIndexForEnemiesPower => 0;

    public override Task Start()
    {
        var boss = SpawnBoss(generalProgressService.BossLevelGlobalIndex);
        _theBoss[0] = boss;
        boss.OnDied += OnDied;
        boss.DamageComponent.OnDamageTaken += OnDamageTaken;
        return Task.CompletedTask;
    }

    public override IReadOnlyList<Healthable> GetAllEnemiesList() => ReadyBoss != null ? _theBoss : [];

    private void OnDamageTaken(DamageData damageData)
    {
        if (Boss?.HealthComponent.IsAlive.Value != true)
            return;
        bossProgress.BossReceivedDamage += (int)damageData.Damage;
        OnBossDamageTaken?.Invoke();
        inLevelCoinsService.SpawnCoinForBossDamaged(damageData);
    }

    private void OnDied()
    {
        OnCompleteAction?.Invoke();
        OnBossDied?.Invoke();
    }
}
