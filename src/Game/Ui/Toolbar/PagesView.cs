using Zorvel.Data;

namespace Zorvel.Ui.Toolbar;

/// <summary>Shows one page of the home screen at a time.</summary>
public sealed class PagesView : UiComponent
{
    private const PageId InitialPage = PageId.Battle;

    [Inject] private readonly Container _container = null!;

    private PageDefinition? _activePage;

    public required ToolbarView ToolbarView { get; init; }

    public required IReadOnlyList<PageDefinition> Pages { get; init; }

    public void Setup()
    {
        ToolbarView.OnItemClicked += page => GoPage(page, isForceShowed: false);
        foreach (var tab in ToolbarView.ToolbarButtons)
            tab.IsLocked = !Pages.Any(page => page.Id == tab.PageId);
        foreach (var page in Pages)
        {
            page.Tab = ToolbarView.ToolbarButtons.First(tab => tab.PageId == page.Id);
            page.Load(_container);
            page.Hide();
            page.CanvasGroup.Alpha = 0;
            page.UpdateButtonLockedState();
        }
        GoPage(InitialPage, isForceShowed: false);
    }

    /// <summary>Also opens a page whose tab is locked.</summary>
    public void GoPage(PageId id, bool isForceShowed)
    {
        if (id == PageId.None || id == _activePage?.Id)
            return;
        var page = Pages.FirstOrDefault(page => page.Id == id) ?? throw new KeyNotFoundException($"There is no page {id}.");
        page.Show(isForceShowed);
        _activePage?.Hide();
        _activePage = page;
        ToolbarView.OffsetSelector(id);
    }

    public void UpdateButtonsLockedState()
    {
        foreach (var page in Pages)
            page.UpdateButtonLockedState();
    }

    public T GetPage<T>() where T : PageDefinition => Pages.OfType<T>().First();
}
