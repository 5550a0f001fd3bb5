using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Level;
using Zorvel.Progress;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;
using Zorvel.Services.Levels;

namespace Zorvel.Meta.Quests;

/// <summary>Counts what the player does in the classic mode for the current quest.</summary>
/// <remarks>All that it listens to ends with the mode, as it does.</remarks>
public sealed class DailyQuestScoreService(
    World world, DailyQuestGlobalScoreService score, IDailyQuestProgress progress, IBoosterService boosters, ResourceSpawnService energy,
    InLevelCoinsService attemptCoins, GeneralCoinsService wallet, LevelProgressService level, LevelCompleteService levelComplete)
    : IInitializable, IDisposable
{
    /// <summary>A won level counts only after the controller has cleared the counters for the next one.</summary>
    private const float WonLevelDelay = 0.1f;

    private readonly CancellationTokenSource _end = new();

    /// <summary>Coins come in fractions; a quest gets the whole ones by which the attempt's total grows.</summary>
    private int _coinsInLevel;

    public void Initialize()
    {
        energy.OnAddEnergy += amount => score.Count(DailyQuestGoalType.Energy, amount);
        wallet.OnCoinsAdded += amount => OnCoins(amount, forQuest: amount);
        attemptCoins.OnAddCoins += (total, amount, isConversion) => OnCoins((int)amount, forQuest: isConversion ? 0 : total - _coinsInLevel);
        attemptCoins.OnCoinsInCurrentAttemptUpdated += total => _coinsInLevel = total;
        boosters.OnBoosterActivated += booster => score.Count(KindOf(booster));
        levelComplete.OnLevelCompleted += () => CountWonLevel().Forget();
        level.OnEnemyDestroyed += () => score.Count(DailyQuestGoalType.Enemy);
        level.OnStageCompleted += _ => score.Count(DailyQuestGoalType.SpawnPoint);
    }

    public void Dispose() => _end.CancelAndDisposeSafe();

    private static DailyQuestGoalType KindOf(BoosterType booster) =>
        booster == BoosterType.Grenade ? DailyQuestGoalType.Grenade : booster.ToDistanceType().ToDailyQuestType();

    private void OnCoins(int amount, int forQuest)
    {
        score.CountLevelCoins(amount);
        score.Count(DailyQuestGoalType.Gold, forQuest);
    }

    private async Task CountWonLevel()
    {
        await world.Waits.Seconds(WonLevelDelay, _end.Token);
        progress.GlobalLevelCollectedCoinsCount = 0;
        score.Count(DailyQuestGoalType.Level);
    }
}
