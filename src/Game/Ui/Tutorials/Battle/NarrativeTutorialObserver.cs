using Zorvel.Config;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Level;
using Zorvel.Services;

namespace Zorvel.Ui.Tutorials;

/// <summary>
/// Begins the lesson of the first enemy tower when a new player, whom the narrator has greeted, comes near it. Many fall on the last few
/// metres, so it is tried in each attempt until he gets there.
/// </summary>
public sealed class NarrativeTutorialObserver(
    World world, IConfigService configService, TutorialService tutorials, GeneralProgressService generalProgress,
    LevelProgressService levelProgress, NarrativeTutorialEnemyTowerFlow enemyTowerFlow)
{
    private const float NearTheEnemyTower = 0.85f;

    private CancellationTokenSource? _cts;

    private bool IsDue =>
        configService.NarrativeTutorialEnabled && tutorials is { IsWelcomeTutorialPassed: true, IsEnemyTowerPassed: false }
        && generalProgress is { LevelShowNumber: 1, MaxReachedLogicalStage: <= 0 };

    /// <summary>When a battle begins.</summary>
    public void Subscribe()
    {
        if (IsDue)
            Observe((_cts = new()).Token).Forget();
    }

    public void Unsubscribe() => _cts.CancelAndDisposeSafe();

    private async Task Observe(CancellationToken token)
    {
        await world.Waits.Until(() => levelProgress.StageProgress > NearTheEnemyTower, token);
        if (IsDue)
            await enemyTowerFlow.Execute(token);
    }
}
