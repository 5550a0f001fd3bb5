using Zorvel.Ui.Toolbar;

namespace Zorvel.Ui.PreLevel;

/// <summary>The page on which the tower is built and the next level starts. It is never locked.</summary>
public sealed class BattlePageDefinition : PageDefinition
{
    public required BattlePageController PageController { get; init; }

    public override PageId Id => PageId.Battle;

    public override CanvasGroup CanvasGroup => PageController.CanvasGroup;
}
