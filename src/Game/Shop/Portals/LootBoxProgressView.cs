/*
 * Draws the portal level as text and bar, reading it from LootBoxProgressService at each Refresh
 * and remembering the level last drawn, so that a change of level can be animated.
 */
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Equipment;
using Zorvel.Services;

namespace Zorvel.Shop.Portals;

/// <summary>The portal level, and the rolls that lead to the next.</summary>
public sealed class LootBoxProgressView : UiComponent
{
    [Inject] private readonly LootBoxProgressService _progress = null!;
    [Inject] private readonly ILocalization _localization = null!;

    private int _shownLevel;

    public required Label LevelText { get; init; }

    public required Label ProgressText { get; init; }

    public required ProgressBar Bar { get; init; }

    /// <param name="seconds">In which the bar moves there.</param>
    public void Refresh(float seconds = 0)
    {
        var (level, rolls) = (_progress.ActualData.Level, _progress.ActualData.Progress);
        var isTop = level >= _progress.MaxLevel;
        LevelText.Text = $"{_localization.Localize(Localization.Menu.LEVEL)} {level}";
        ProgressText.Text = isTop ? _localization.Localize(Localization.Menu.MAX) : $"{rolls.CurrentValue}/{rolls.MaxValue}";
        // At the top level, or when no target is set, the bar is full, which also avoids a
        // division by zero; otherwise 3 of 12 rolls fill a quarter.
        Fill(isTop || rolls.MaxValue < 1 ? 1 : (float)rolls.CurrentValue / rolls.MaxValue, seconds, isNewLevel: level != _shownLevel);
        _shownLevel = level;
    }

    private void Fill(float part, float seconds, bool isNewLevel)
    {
        World.Tweens.Kill(Bar);
        if (seconds <= 0)
        {
            Bar.Value = part;
            return;
        }
        // On a new level the bar starts from empty, since it could otherwise run backwards from
        // where the old level left it.
        if (isNewLevel)
        {
            Bar.Value = 0;
            UITools.BigBumpScale(LevelText.Node, 0, power: 0.5f, duration: 0.6f);
        }
        Bar.TweenTo(part, seconds).InRealTime();
    }
}
