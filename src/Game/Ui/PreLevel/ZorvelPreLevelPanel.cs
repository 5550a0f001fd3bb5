using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Ui.PreLevel;

/// <summary>The screen on which the player builds the tower of a mode.</summary>
public interface IHomeScreen
{
    BlocksDragUI BlocksDragUI { get; }

    GetCoinsRewardButton GetCoinsRewardButton { get; }

    /// <inheritdoc cref="Framework.Ui.BaseUIItem.Show"/>
    void Show(Action? callback = null);

    /// <inheritdoc cref="Framework.Ui.BaseUIItem.Hide"/>
    void Hide(Action? callback = null);
}

/// <summary>The home screen between two battles: the toolbar and its pages.</summary>
public sealed class ZorvelPreLevelPanel : SleepingWindow, IHomeScreen
{
    public event Action? OnPanelShow;

    public required PagesView PagesView { get; init; }

    /// <summary>The toolbar, which other screens may hide for a while.</summary>
    public required CanvasGroup ToolbarGroup { get; init; }

    public BattlePageController BattlePage => GetPage<BattlePageDefinition>().PageController;

    public StartButton StartButton => BattlePage.StartButton;

    public BlocksDragUI BlocksDragUI => BattlePage.BlocksDragUI;

    public Node DailyQuestRoot => BattlePage.DailyQuestRoot;

    public LevelNumberUI LevelNumberUI => BattlePage.LevelNumberUI;

    public GetCoinsRewardButton GetCoinsRewardButton => BattlePage.GetCoinsRewardButton;

    public void Initialize() => PagesView.Setup();

    public override void Show(Action? callback = null)
    {
        base.Show(callback);
        OnPanelShow?.Invoke();
    }

    public void GoPage(PageId id, bool isForceShowed) => PagesView.GoPage(id, isForceShowed);

    public T GetPage<T>() where T : PageDefinition => PagesView.GetPage<T>();

    public void UpdateButtonsLockedState() => PagesView.UpdateButtonsLockedState();

    /// <summary>After the road map of a won level.</summary>
    public void FinishRoadmapFlow() => ToolbarGroup.Alpha = 1;
}
