using Zorvel.Framework.Panels;

namespace Zorvel.Meta.Roadmap;

/// <summary>Opens the road map.</summary>
public sealed class OpenRoadMapButton : Component
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IPanelService _panelService = null!;

    public required Button RoadmapButton { get; init; }

    protected override void OnStart() => RoadmapButton.Clicked += OpenRoadMap;

    protected override void OnDestroy() => RoadmapButton.ClearListeners();

    private void OpenRoadMap()
    {
        Open().Forget();

        async Task Open()
        {
            var window = await _panelService.GetPanel<RoadmapPageWindow>(PanelName.RoadMap, _container);
            window.InitializeNormalFlow();
            window.Show();
        }
    }
}
