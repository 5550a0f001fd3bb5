/*
 * Fills a boss's health bar from the stored state of the next boss, then follows the controller's
 * events. Each hit reads the running total from the boss progress, and a death fills the bar
 * whole.
 */
using Zorvel.Gameplay.Enemies;
using Zorvel.Progress;

namespace Zorvel.Ui.Battle;

/// <summary>The damage of all attempts at the boss of the boss mode.</summary>
public sealed class BossLevelProgressUI : LevelProgressBase
{
    [Inject] private readonly BossModeController _controller = null!;
    [Inject] private readonly IBossProgress _bossProgress = null!;
    [Inject] private readonly NextBoss _boss = null!;

    public required BossHealthBar Bar { get; init; }

    public override void Initialize()
    {
        Bar.Present(_boss.Level.BossConfig, _boss.MaxHealth);
        // Must follow Present, which sets the maximum that ShowDamage caps and divides by.
        Bar.ShowDamage(_boss.ReceivedDamage);
    }

    protected override void OnStart()
    {
        _controller.OnBossDamageTaken += UpdateProgress;
        _controller.OnBossDied += Bar.ShowBeaten;
    }

    protected override void OnDestroy()
    {
        _controller.OnBossDamageTaken -= UpdateProgress;
        _controller.OnBossDied -= Bar.ShowBeaten;
    }

    /// <summary>
    /// Passes the whole sum, since ShowDamage replaces the shown value and adds nothing.
    /// </summary>
    private void UpdateProgress() => Bar.ShowDamage(_bossProgress.BossReceivedDamage);
}
