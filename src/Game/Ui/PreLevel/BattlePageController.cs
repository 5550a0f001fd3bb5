using Zorvel.Meta.Backpack;

namespace Zorvel.Ui.PreLevel;

/// <summary>What stands on the battle page.</summary>
public sealed class BattlePageController : UiComponent
{
    public required CanvasGroup CanvasGroup { get; init; }

    public required StartButton StartButton { get; init; }

    public required BlocksDragUI BlocksDragUI { get; init; }

    public required Node DailyQuestRoot { get; init; }

    public required LevelNumberUI LevelNumberUI { get; init; }

    public required GetCoinsRewardButton GetCoinsRewardButton { get; init; }

    public required BackpackPreLevelEffectView BackpackPreLevelEffectView { get; init; }
}
