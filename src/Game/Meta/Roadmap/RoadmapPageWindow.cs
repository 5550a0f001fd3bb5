using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services;

namespace Zorvel.Meta.Roadmap;

/// <summary>The window with the road map.</summary>
public sealed class RoadmapPageWindow : BaseWindow
{
    [Inject] private readonly IPanelService _panelService = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public required RoadmapScroller Scroller { get; init; }

    public required BaseButton HideButton { get; init; }

    /// <summary>The name of the world.</summary>
    public required Label UniverseText { get; init; }

    /// <summary>Prepares it for a player who opens it by himself.</summary>
    public void InitializeNormalFlow() => Scroller.Initialize();

    /// <summary>
    /// The step from the level that was just won to the next one. Ends when the player has seen it. He cannot leave it; who opened it
    /// takes it away.
    /// </summary>
    public Task ShowRoadmapFlow()
    {
        HideButton.Node.SetActive(false);
        return Scroller.ShowNextLevelFlow();
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        HideButton.OnClicked += () => CloseWindow().Forget();
    }

    protected override void OnStart() => UniverseText.Text = _localization.Localize(Localization.Map.UNIVERSE);

    private async Task CloseWindow()
    {
        await HideAsync();
        _panelService.DestroyPanel<RoadmapPageWindow>();
    }
}
