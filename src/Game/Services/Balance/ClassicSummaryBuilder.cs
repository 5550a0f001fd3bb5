using Zorvel.Framework.Builds;
using Zorvel.Progress;

namespace Zorvel.Services.Balance;

/// <summary>Saves at the start and the end of an attempt; in between it only counts.</summary>
public sealed class ClassicSummaryBuilder(World world, GeneralProgressService generalProgressService) : IClassicSummaryBuilder
{
    public const string Key = PlayerKeys.ClassicSummary;

    private readonly DataStorage<ClassicSummaryData> _storage = new(world.Storage, new ClassicSummaryData(), Key);
    private ClassicSummaryAttempt? _attempt;

    private List<ClassicSummary> Levels => _storage.SerializableData.LevelsSummary ??= [];

    public ClassicSummary? GetSummary(int level) => Levels.Find(summary => summary.LevelIndex == level);

    public void StartAttempt()
    {
        CurrentLevel().Attempts.Add(_attempt = new ClassicSummaryAttempt());
        _storage.UpdatePrefs();
    }

    public void EnemyDied(string enemyName) => _attempt?.KilledEnemies.Add(new ClassicSummaryEnemy(enemyName));

    public void AddGoldForEnemy(float gold) => _attempt?.GoldReceivedForEnemy += gold;

    public void AddGoldForRandom(float gold) => _attempt?.GoldReceivedForRandom += gold;

    public void AddGoldForTower(float gold) => _attempt?.GoldReceivedForTower += gold;

    public void OnStageStarted(int currentStageIndex) => _attempt?.MaxReachedStage = Math.Max(_attempt.MaxReachedStage, currentStageIndex + 1);

    public void OnLevelComplete()
    {
        CurrentLevel().IsLevelPassed = true;
        _storage.UpdatePrefs();
    }

    public void OnLevelFailed() => _storage.UpdatePrefs();

    public void Forget()
    {
        Levels.Clear();
        _attempt = null;
    }

    private ClassicSummary CurrentLevel()
    {
        var number = generalProgressService.LevelShowNumber;
        if (GetSummary(number) is not { } summary)
            Levels.Add(summary = new ClassicSummary { LevelIndex = number });
        return summary;
    }
}

/// <summary>Records nothing.</summary>
public sealed class ClassicSummaryBuilderEmpty : IClassicSummaryBuilder;

/// <summary>Whether a mode records is decided when its scene is loaded.</summary>
public sealed class ClassicSummaryInstaller(IDebugSettings settings, BuildEnvironmentConfig buildEnvironmentConfig) : IInstaller
{
    public void InstallBindings(Container container)
    {
        if (buildEnvironmentConfig.IsDevelopment && settings.Get(DebugConst.BATTLE_SUMMARY_KEY, false))
            container.Bind<IClassicSummaryBuilder, ClassicSummaryBuilder>();
        else
            container.Bind<IClassicSummaryBuilder, ClassicSummaryBuilderEmpty>();
    }
}
