using System.Numerics;
using Zorvel.Framework.Ui;
using Zorvel.Ui.PreLevel;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Meta.Roadmap;

/// <summary>Shows the levels as islands one above the other, the highest in the fog at the top.</summary>
public sealed class RoadmapScroller : UiComponent, IListSource
{
    private const float CellSize = 400;
    private const float ScrollSpeed = -0.0007f;
    private const float PauseBefore = 0.5f;

    /// <summary>How many rows above the current level the view begins.</summary>
    private const int RowsAhead = 2;

    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly RoadmapService _roadmapService = null!;
    [Inject] private readonly IGeneralProgressService _generalProgressService = null!;

    private IReadOnlyList<RoadmapLevelData> _levels = [];

    public required RecyclingList ScrollView { get; init; }

    public required Func<RectNode> Row { get; init; }

    public required FloatingSprites FloatingSprites { get; init; }

    public required Material GradientBack { get; init; }

    public required RoadmapMarker Marker { get; init; }

    private int RowCount => _levels.Count + 1;

    public void Initialize() => ShowFrom(_generalProgressService.LevelShowNumber);

    /// <summary>The counter is one level ahead already: the won level counts as the current one until the step is made.</summary>
    public async Task ShowNextLevelFlow()
    {
        var next = _generalProgressService.LevelShowNumber;
        ShowFrom(next - 1);
        _audioService.PlaySound(UISoundType.RoadmapMoveToNext);
        await World.Waits.Seconds(PauseBefore, DestroyToken);
        if (ViewOf(next - 1) is not { } won)
            return;
        await won.ShowCompletedAnimation();
        if (ViewOf(next) is not { } opened)
            return;
        Marker.HopTo(PlaceOf(next, opened));
        _audioService.PlaySound(UISoundType.Swoosh);
        await opened.ShowOpenAnimation();
    }

    int IListSource.CountRows() => RowCount;

    float IListSource.SizeOf(int row) => CellSize;

    ListRow IListSource.Show(int row)
    {
        var view = ScrollView.Take<GroupElementView>(Row);
        if (view.Choose(row) is { } island)
            Fill(island, _levels[^row]);
        return view;
    }

    protected override void OnCreate() => ScrollView.Scrolled += OnScrolling;

    private void ShowFrom(int level)
    {
        _roadmapService.UpdateRoadmapData(level);
        _levels = _roadmapService.RoadmapDataList;
        foreach (var entry in _levels.Reverse())
            entry.FloatingSprite = FloatingSprites.Pop();
        ScrollView.Source = this;
        ScrollView.Jump(RowOf(Math.Clamp(_generalProgressService.LevelShowNumber + RowsAhead, 0, RowCount)));
        SortRows();
        var island = ViewOf(level);
        Marker.Node.SetActive(island != null);
        if (island != null)
            Marker.StandAt(PlaceOf(level, island));
    }

    private void Fill(ElementView island, RoadmapLevelData level) => island.SetData(
        level, $"{level.LocalizedIndex}.{_localization.Localize(level.LocalizedName)}",
        LevelNumberUI.CalculateDifficultView(level.LocalizedIndex, _localization.Localize(Localization.MainUI.DIFFICULTY)));

    private int RowOf(int level) => RowCount - level;

    /// <summary>The levels go on beyond the map, where there is only fog.</summary>
    private ElementView? ViewOf(int level) => level > _levels.Count ? null : (ScrollView.ViewOf(RowOf(level)) as GroupElementView)?.ActiveCell;

    /// <summary>In the content, which carries the mark along when it is scrolled.</summary>
    private static Vector2 PlaceOf(int level, ElementView island) =>
        ((RectNode)island.Node.Parent!.Parent!).FromWorld(island.MarkerPoint.Position);

    private void OnScrolling(float position)
    {
        GradientBack.Scroll = position * ScrollSpeed;
        SortRows();
    }

    /// <summary>The road of an island lies over the next one, and the mark over all.</summary>
    private void SortRows()
    {
        var rows = Marker.Node.Parent!.Children.Select(static child => child.Get<GroupElementView>()).OfType<GroupElementView>();
        foreach (var row in rows.OrderBy(static row => row.RowIndex).ToList())
            row.Node.SiblingIndex = int.MaxValue;
        Marker.Node.SiblingIndex = int.MaxValue;
    }
}
