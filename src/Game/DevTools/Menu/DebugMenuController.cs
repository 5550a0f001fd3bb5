namespace Zorvel.DevTools;

/// <summary>Tabs, and below them the one page that is shown.</summary>
public sealed class DebugMenuController : UiComponent
{
    private const float FullHeight = 0.8f;
    private const float UsualHeight = 0.55f;

    private readonly List<Page> _pages = [];
    private Page? _activePage;

    public required RectNode TabsParent { get; init; }

    public required RectNode PagesParent { get; init; }

    public required Func<string, Toggle> MakeTab { get; init; }

    public required Func<string, IEnumerable<DebugRow>, DebugPageView> MakePage { get; init; }

    public bool IsInitialized => _pages.Count > 0;

    public void SetupPages(IEnumerable<DebugPageDefinition> definitions, Container container)
    {
        var tabs = new ToggleGroup();
        foreach (var definition in definitions.Where(static definition => !definition.HidePage))
            Add(definition, (DebugPagePresenterBase)container.Create(definition.Presenter), tabs);
        _pages[0].Tab.IsOn = true;
    }

    /// <summary>Opens it, or closes it when it is open.</summary>
    public void Activate()
    {
        Node.SetActive(!Node.ActiveSelf);
        if (Node.ActiveSelf)
            Refresh();
    }

    private void Add(DebugPageDefinition definition, DebugPagePresenterBase presenter, ToggleGroup tabs)
    {
        var page = new Page(definition, presenter, MakeTab(definition.Title), MakePage(definition.Title, presenter.Rows()));
        World.Scenes.Put(page.Tab.Node, TabsParent);
        World.Scenes.Put(page.View.Node.Asleep(), PagesParent);
        page.Tab.Group = tabs;
        page.Tab.Changed += isOn =>
        {
            if (isOn)
                EnablePage(page);
        };
        _pages.Add(page);
    }

    private void EnablePage(Page page)
    {
        _activePage?.View.Node.SetActive(false);
        _activePage = page;
        page.View.Node.SetActive(true);
        PagesParent.Size = PagesParent.Size with { Y = World.Screen.PictureUnits.Y * (page.Definition.IsFullPage ? FullHeight : UsualHeight) };
        Refresh();
    }

    private void Refresh()
    {
        _activePage!.Presenter.RefreshView();
        _activePage.View.ReadValues();
    }

    private sealed record Page(DebugPageDefinition Definition, DebugPagePresenterBase Presenter, Toggle Tab, DebugPageView View);
}

/// <summary>Keeps what a page shows true.</summary>
public sealed class DebugPageView : UiComponent
{
    /// <summary>Everything that shows a value is to read it again.</summary>
    public event Action? Reading;

    public void ReadValues() => Reading?.Invoke();

    /// <summary>Does what a control stands for.</summary>
    public void Work(Action action)
    {
        action();
        ReadValues();
    }
}

/// <summary>Carries the developers' menu and the button that opens it.</summary>
public sealed class DebugRootController : Component
{
    public required Button DebugButton { get; init; }

    public required DebugMenuController Menu { get; init; }

    /// <summary>Carries the rows that were lifted out of the menu.</summary>
    public required RectNode OverlayRoot { get; init; }

    public void SetActiveButton(bool active) => DebugButton.Node.SetActive(active);
}

/// <summary>Shrinks its node while it is pressed.</summary>
public sealed class DebugPressableComponent : UiComponent, IPointerDown, IPointerUp
{
    private const float DURATION = 0.1f;
    private const float PressedScale = 0.9f;

    public void OnPointerDown(PointerEvent pointer) => Node.TweenScale(PressedScale, DURATION).InRealTime();

    public void OnPointerUp(PointerEvent pointer) => Node.TweenScale(1, DURATION).InRealTime();
}

/// <summary>Tells when the slider of its node is let go.</summary>
public sealed class SliderController : UiComponent, IPointerUp
{
    public event Action<float>? DragEnded;

    public void OnPointerUp(PointerEvent pointer) => DragEnded?.Invoke(Node.Need<Slider>().Value);
}
