/*
 * Builds one row per override, shows or hides the screen and passes button clicks on as events.
 * ConfigurationService subscribes to those events, calls Initialize and then Show, and waits until
 * close or accept is raised. The rows write to storage themselves, so neither button has values to
 * hand over.
 */
using Zorvel.Framework.Ui;
using Zorvel.Framework.Vexo;

namespace Zorvel.Config.Overrides;

/// <summary>The developers' screen: a row for each override. What is changed there is stored at once.</summary>
public sealed class ConfigurationComponent : UiComponent
{
    /// <summary>
    /// Holds the spawned rows so that the next Initialize can destroy them.
    /// </summary>
    private readonly List<ConfigurationView> _configItemViews = [];

    public event Action? OnClose;
    public event Action? OnAccept;
    public event Action? OnReset;

    /// <summary>That of the game that runs here; builds for players have none until somebody asks for it.</summary>
    public static ConfigurationComponent? Instance => World.Current.Scenes.Find<ConfigurationComponent>();

    public required CanvasGroup CanvasGroup { get; init; }
    public required BaseButton CloseButton { get; init; }
    public required BaseButton AcceptButton { get; init; }
    public required BaseButton ResetButton { get; init; }
    public required BaseButton VexoKitButton { get; init; }

    /// <summary>Carries the rows.</summary>
    public required Node ContentParent { get; init; }

    public required Template ConfigurationViewTemplate { get; init; }

    /// <summary>Makes the rows anew.</summary>
    public void Initialize(IEnumerable<ConfigurationData> data)
    {
        // The old nodes go first, since a reset calls Initialize again while the screen is open
        // and the rows would otherwise double.
        _configItemViews.ForEach(view => view.Node.Destroy());
        _configItemViews.Clear();
        foreach (var entry in data)
        {
            var view = World.Scenes.Spawn(ConfigurationViewTemplate, ContentParent).Need<ConfigurationView>();
            view.Initialize(entry);
            _configItemViews.Add(view);
        }
    }

    public void Show() => SetVisible(true);

    public void Hide() => SetVisible(false);

    protected override void OnCreate()
    {
        Node.KeepForever();
        Hide();
        CloseButton.OnClicked += OnCloseEvent;
        AcceptButton.OnClicked += OnAcceptEvent;
        // Unlike the other two, reset does not hide the screen: its subscriber fills it again with
        // the reset values.
        ResetButton.OnClicked += () => OnReset?.Invoke();
        VexoKitButton.OnClicked += static () => VexoKitUI.getInstance().ShowDebugMenu();
    }

    private void OnCloseEvent()
    {
        OnClose?.Invoke();
        Hide();
    }

    private void OnAcceptEvent()
    {
        OnAccept?.Invoke();
        Hide();
    }

    private void SetVisible(bool isVisible)
    {
        // Alpha alone would leave an invisible screen that still catches clicks.
        CanvasGroup.Interactable = CanvasGroup.BlocksRayCasts = isVisible;
        CanvasGroup.Alpha = isVisible ? 1 : 0;
        World.Events.Add(Node.Name, isVisible ? "shown" : "hidden");
    }
}
