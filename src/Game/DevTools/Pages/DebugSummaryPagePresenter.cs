using Newtonsoft.Json;
using Zorvel.Services;
using Zorvel.Services.Balance;

namespace Zorvel.DevTools;

/// <summary>The recorded attempts at one level.</summary>
public sealed class DebugSummaryPagePresenter(World world, IGameModesService modes) : DebugPagePresenterBase
{
    private int _level = 1;

    private ClassicSummary? Summary => modes.Find<IClassicSummaryBuilder>()?.GetSummary(_level);

    public override IEnumerable<DebugRow> Rows() =>
    [
        new(
            "Level",
            new DebugButton("Previous", () => Show(_level - 1)),
            new DebugNumber(() => $"{_level}", Show),
            new DebugButton("Next", () => Show(_level + 1))),
        new("", new DebugButton("Copy as JSON", OnCopyJson), new DebugButton("Delete history", OnDeleteHistory, IsDangerous: true)),
        new DebugReport("Summary", () => Summary is { } summary
            ? string.Join("\n\n", [Totals(summary), .. summary.Attempts.Select(Attempt)])
            : "Nothing is recorded of this level. Recording is switched on the page Build, and begins when a mode is next entered."),
    ];

    private void Show(int level) => _level = Math.Max(level, 1);

    private void OnCopyJson() => world.Device.Clipboard = Summary is { } summary ? JsonConvert.SerializeObject(summary) : "";

    private void OnDeleteHistory()
    {
        modes.Find<IClassicSummaryBuilder>()?.Forget();
        world.Storage.Delete(ClassicSummaryBuilder.Key);
    }

    private static string Totals(ClassicSummary summary) =>
        $"""
        Is Level Passed: {summary.IsLevelPassed}
        Total gold for enemies: {summary.TotalGoldForEnemies():0}
        Total gold for towers: {summary.TotalGoldForTowers():0}
        Total gold for randoms: {summary.TotalGoldForRandoms():0}
        Max reached stage: {summary.MaxReachedStage()}
        """;

    private static string Attempt(ClassicSummaryAttempt attempt, int index) => string.Join('\n',
    [
        $"No: {index + 1}",
        $"Gold for enemies: {attempt.GoldReceivedForEnemy:0}",
        $"Gold for towers: {attempt.GoldReceivedForTower:0}",
        $"Gold for randoms: {attempt.GoldReceivedForRandom:0}",
        .. attempt.KilledEnemies.CountBy(static enemy => enemy.Name).Select(static kills => $"    {kills.Key}: {kills.Value}"),
    ]);
}
