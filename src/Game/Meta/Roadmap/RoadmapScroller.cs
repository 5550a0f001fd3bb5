using System.Numerics;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Ui.PreLevel;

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
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;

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
        level, LevelNumberUI.WriteName(level.LocalizedIndex, _localization.Localize(level.LocalizedName)),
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

/// <summary>One row of the road map: an island to the left or to the right, or the fog above the last one.</summary>
public sealed class GroupElementView : ListRow
{
    public required ElementView Left { get; init; }

    public required ElementView Right { get; init; }

    public required Node FogObject { get; init; }

    public ElementView ActiveCell { get; private set; } = null!;

    /// <summary>The islands lie on both sides in turn.</summary>
    /// <returns>The one that is shown; none in the fog.</returns>
    public ElementView? Choose(int row)
    {
        var (isFog, isLeft) = (row == 0, row % 2 == 0);
        ActiveCell = isLeft ? Left : Right;
        FogObject.SetActive(isFog);
        Left.Node.SetActive(!isFog && isLeft);
        Right.Node.SetActive(!isFog && !isLeft);
        return isFog ? null : ActiveCell;
    }
}

/// <summary>The hero's head, which stands over the level that he plays.</summary>
public sealed class RoadmapMarker : UiComponent
{
    private const int Hops = 3;
    private const float HopHeight = 1.1f;
    private const float WaySeconds = 0.9f;

    public void StandAt(Vector2 place)
    {
        Node.KillTweens();
        Node.LocalPosition = place;
    }

    public void HopTo(Vector2 place)
    {
        Node.KillTweens();
        Node.Jump(Node.Parent!.PointToWorld(place), HopHeight, Hops, WaySeconds).Ease(Ease.Linear)
            .OnDone(() => Node.PunchScale(new Vector2(0.25f, -0.2f), 0.4f, 2));
    }
}

/// <summary>Deals the things that drift beside the islands: each once before any comes again.</summary>
public sealed class FloatingSprites(IReadOnlyList<Sprite> sprites)
{
    private readonly Stack<Sprite> _left = [];

    /// <summary>None if there are none at all.</summary>
    public Sprite? Pop()
    {
        if (_left.Count == 0)
        {
            foreach (var sprite in sprites)
                _left.Push(sprite);
            _left.Shuffle();
        }
        return _left.TryPop(out var next) ? next : null;
    }
}
