using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services.Ads;
using Zorvel.Services.Audio;
using Zorvel.Services.Balance;

namespace Zorvel.Services.Currencies;

/// <summary>
/// The coins of the running attempt. Each source sends a coin to the counter, and what it is worth counts when it
/// lands. A lost attempt saves its coins for the wallet.
/// </summary>
public sealed class InLevelCoinsService(
    GameMode gameMode,
    World world,
    IConfigService config,
    IBattleProgress battleProgress,
    IBossProgress bossProgress,
    IHeroProgress heroProgress,
    GeneralProgressService generalProgress,
    SoftCurrencyMultiplyService multiplyService,
    IAudioService audioService,
    CoinFlightHandler flightHandler,
    IClassicSummaryBuilder summary,
    NoAdsPremiumService noAdsPremium,
    ILevelStages stages)
{
    private static readonly IconPumpData Jump = new(0.07f, 0.07f, 1.2f);

    private readonly InLevelCoinsForBossDamage _bossDamage = new(config, heroProgress);
    private readonly InLevelCoinsForTowerDamage _towerDamage = new(config);
    private float _coins;
    private int _counted;

    /// <summary>Raised with the new total, what was added, and whether it came from turning the tower into coins.</summary>
    public event Action<int, float, bool>? OnAddCoins;

    /// <summary>Raised with the new total.</summary>
    public event Action<int>? OnCoinsInCurrentAttemptUpdated;

    public int CoinsInCurrentAttempt => (int)_coins;

    /// <summary>The coins of the last lost attempt until they have been shown.</summary>
    public int SavedCoinsAmountToGiveOut { get; private set; }

    /// <summary>The most coins that one lost attempt at this level has earned.</summary>
    public int MaxAmountEarnedInLevel => Most;

    /// <summary>What all lost attempts at this level have earned.</summary>
    public int TotalCoinsEarnedInLevel => Total;

    private ref int Most => ref gameMode == GameMode.Boss
        ? ref bossProgress.Model.MaxCoinsEarnedInLevel
        : ref battleProgress.Model.MaxCoinsEarnedInLevel;

    private ref int Total => ref gameMode == GameMode.Boss
        ? ref bossProgress.Model.TotalCoinsEarnedInLevel
        : ref battleProgress.Model.TotalCoinsEarnedInLevel;

    public void AddCoinsInCurrentAttempt(float amount, bool isConversion)
    {
        _coins += amount;
        world.Events.Add("Attempt", "coins", CoinsInCurrentAttempt);
        OnAddCoins?.Invoke(CoinsInCurrentAttempt, amount, isConversion);
        OnCoinsInCurrentAttemptUpdated?.Invoke(CoinsInCurrentAttempt);
    }

    public void SaveCoinsInCurrentAttempt() => SavedCoinsAmountToGiveOut = CoinsInCurrentAttempt;

    /// <summary>Counts a lost attempt, and when it is called again what has come to it since.</summary>
    public void RefreshTotalAmount()
    {
        Total += CoinsInCurrentAttempt - _counted;
        _counted = CoinsInCurrentAttempt;
        Most = Math.Max(Most, CoinsInCurrentAttempt);
        SaveStatistics();
    }

    public void ResetCoinsInCurrentAttempt()
    {
        _bossDamage.Clear();
        SavedCoinsAmountToGiveOut = 0;
        (_coins, _counted) = (0, 0);
        OnCoinsInCurrentAttemptUpdated?.Invoke(0);
    }

    /// <summary>Another level begins.</summary>
    public void ResetCounters()
    {
        _bossDamage.Clear();
        Most = Total = 0;
        SaveStatistics();
    }

    public void ResetTowerDamage() => _towerDamage.Reset();

    public void SpawnCoinForEnemy(Vector2 pos, EnemyConfig enemyConfig)
    {
        if (enemyConfig.EnemyParameters.StartCost < 1)
            return;
        var growth = config.SoftCurrencyEnemyConfig;
        var level = Math.Min(generalProgress.LevelShowNumber, growth.LockEnemyGoldProgressLevel);
        var value = DefaultFormula(enemyConfig.EnemyParameters.StartCost, growth.UpCoefForRegularEnemy, level);
        var coins = ApplyStage(value);
        summary.AddGoldForEnemy(coins);
        SpawnIfWorthIt(pos, coins);
    }

    /// <param name="fullHealth">Of the enemy tower that was hit.</param>
    public void SpawnCoinForTowerDamaged(Vector2 pos, float damage, float fullHealth)
    {
        var tower = config.SoftCurrencyTowerConfig;
        float passes = _towerDamage.Resolve(damage, fullHealth, stages.CurrentStageIndex);
        var level = Math.Min(generalProgress.LevelShowNumber, tower.LockTowerGoldProgressLevel);
        var coins = DefaultFormula(ApplyStage(passes * tower.CoinsAmountForPassEnemyTowerDamage), tower.UpCoefForRegularTower, level);
        summary.AddGoldForTower(coins);
        SpawnIfWorthIt(pos, coins);
    }

    /// <param name="stage">Counted from 0.</param>
    public void SpawnCoinForEnemyTowerDestroyed(Vector2 pos, int stage) =>
        Spawn(pos, ApplyStage(config.SoftCurrencyTowerConfig.RewardForDestroyEnemyTower * (stage + 1)), withSound: true);

    public void SpawnCoinForBossDamaged(DamageData damageData)
    {
        var value = _bossDamage.Resolve(damageData) * config.SoftCurrencyBossConfig.GetCoinsAmountBossDamage(damageData);
        SpawnIfWorthIt(damageData.DamagePosition, ApplyNoAds(value));
    }

    private void SpawnIfWorthIt(Vector2 pos, float value)
    {
        if (value != 0)
            Spawn(pos, value);
    }

    private void Spawn(Vector2 pos, float value, bool withSound = false)
    {
        flightHandler.SpawnCoin(pos, CoinType.classic, Landed, PositionType.world, CoinBarType.inLevel);

        void Landed()
        {
            AddCoinsInCurrentAttempt(value, false);
            if (withSound)
                audioService.PlaySound(UISoundType.CollectCoinsOneshot);
            flightHandler.Pump(CoinBarType.inLevel, Jump);
        }
    }

    private float ApplyStage(float value)
    {
        if (stages.CurrentStageIndex >= config.SoftCurrencyOtherConfig.MultiplierApplyStageIndex)
            value = ApplyNoAds(value);
        return value * multiplyService.GetMultiplier(stages.CurrentStageIndex);
    }

    /// <summary>Coins grow by a factor for each level.</summary>
    private static float DefaultFormula(float startValue, float upCoef, int lvl) => MathF.Pow(upCoef, lvl) * startValue;

    private float ApplyNoAds(float value) =>
        noAdsPremium.IsActive() ? value * config.SoftCurrencyOtherConfig.CoinsMultiplierAfterNoAds : value;

    private void SaveStatistics()
    {
        if (gameMode == GameMode.Boss)
            bossProgress.SaveData(true);
        else
            battleProgress.SaveData(true);
    }
}

/// <summary>By how much the coins of a stage are multiplied.</summary>
public sealed class SoftCurrencyMultiplyService(IConfigService config)
{
    /// <summary>A stage without a multiplier keeps that of the stage before.</summary>
    /// <param name="stageNumber">Counted from 0.</param>
    public float GetMultiplier(int stageNumber) =>
        stageNumber < 0 ? 1
        : config.SoftCurrencyMultiplyConfig.StageRewards.TryGetValue(stageNumber, out var multiplier) ? multiplier
        : GetMultiplier(stageNumber - 1);
}
