using Zorvel.Data;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Ui.PreLevel;

/// <summary>The page on which the tower is built and the next level starts. It is never locked.</summary>
public sealed class BattlePageDefinition : PageDefinition
{
    public required BattlePageController PageController { get; init; }

    public override PageId Id => PageId.Battle;

    public override CanvasGroup CanvasGroup => PageController.CanvasGroup;
}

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
