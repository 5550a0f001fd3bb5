using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Gameplay.Enemies;

/// <summary>A fight of the boss mode. Every hit on the boss is saved and may bring coins; no weapon aims at those whom he brings along.</summary>
public sealed class BossModeController(
    Container container, World world, BossFactory bossFactory, NextBoss nextBoss, IBossProgress bossProgress, InLevelCoinsService inLevelCoinsService)
    : BossFightController(container, bossFactory)
{
    /// <summary>A full tower hits him more often than there are frames.</summary>
    private const float SecondsBetweenSaves = 0.25f;

    private readonly Healthable[] _theBoss = new Healthable[1];
    private bool _isSaveDue;

    /// <summary>After <see cref="BaseEnemiesController.OnCompleteAction"/>.</summary>
    public event Action? OnBossDied;

    /// <summary>After each hit that he has survived is counted.</summary>
    public event Action? OnBossDamageTaken;

    protected override int StageIndexForEnemiesPower => 0;

    public override Task Start()
    {
        var boss = SpawnBoss(nextBoss.Level.BossConfig, nextBoss.Index, nextBoss.ReceivedDamage);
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
        bossProgress.Model.BossReceivedDamage += (int)damageData.Damage;
        if (!_isSaveDue)
            SaveSoon().Forget();
        OnBossDamageTaken?.Invoke();
        inLevelCoinsService.SpawnCoinForBossDamaged(damageData);
    }

    private async Task SaveSoon()
    {
        _isSaveDue = true;
        await world.Waits.RealSeconds(SecondsBetweenSaves);
        _isSaveDue = false;
        bossProgress.SaveData(true);
    }

    private void OnDied()
    {
        OnCompleteAction?.Invoke();
        OnBossDied?.Invoke();
    }
}
