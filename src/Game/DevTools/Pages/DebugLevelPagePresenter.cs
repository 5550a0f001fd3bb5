using Zorvel.Framework.Builds;
using Zorvel.Gameplay.Enemies;
using Zorvel.Services;

namespace Zorvel.DevTools;

/// <summary>Ends the running level, goes to another, and changes its enemies.</summary>
public sealed class DebugLevelPagePresenter(
    IGameModesService modes, RunningLevel runningLevel, IDebugSettings settings, LevelJump jump, ForcePassLevelHandler forcePass,
    KillPlayerAction killPlayer) : DebugPagePresenterBase
{
    /// <summary>Typed, and waiting for its button.</summary>
    private int _nextLevel;

    private EnemyStats? Enemies => modes.Find<EnemyStats>();

    public override IEnumerable<DebugRow> Rows() =>
    [
        new(
            "",
            new DebugButton("Pass level", () => forcePass.InvokePass().Forget()),
            new DebugButton("Kill hero", killPlayer.Invoke),
            new DebugButton("Go to boss", runningLevel.GoToBoss)),
        new(
            "Level",
            new DebugButton("Previous", () => Jump(jump.ShownLevel - 1)),
            new DebugButton("Next", () => Jump(jump.ShownLevel + 1)),
            new DebugNumber(() => $"{(_nextLevel > 0 ? _nextLevel : jump.ShownLevel)}", level => _nextLevel = level),
            new DebugButton("Go", () => Jump(_nextLevel))),
        new("Gems a level", new DebugNumber(() => $"{jump.HardIncome}", gems => jump.HardIncome = gems)),
        new("Of these to portal", new DebugNumber(() => $"{jump.HardSpend}", gems => jump.HardSpend = gems)),
        new("Enemy health", new DebugSlider(10_000, () => Enemies?.DebugOverridenHealth ?? 0, health => Enemies?.DebugOverridenHealth = health)),
        new("Enemy speed", new DebugSlider(10, () => Enemies?.DebugOverridenSpeedLimit ?? 0, speed => Enemies?.DebugOverridenSpeedLimit = speed)),
        new("Fixed spawn delay", DebugSwitch.Saved(settings, DebugConst.SPAWN_DELAY_KEY)),
        new("Spawn delay", new DebugSlider(5, () => settings.Get(DebugConst.SPAWN_DELAY_VALUE, 0f), delay => settings.Save(delay, DebugConst.SPAWN_DELAY_VALUE))),
    ];

    public override void RefreshView() => _nextLevel = 0;

    private void Jump(int level)
    {
        _nextLevel = 0;
        jump.To(level);
    }
}
