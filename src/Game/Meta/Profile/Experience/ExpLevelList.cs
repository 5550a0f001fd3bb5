using Zorvel.Progress;

namespace Zorvel.Meta.Profile;

/// <summary>Lists the profile levels. A row is worked out when it comes into sight.</summary>
public sealed class ExpLevelList : UiComponent, IListSource
{
    private const int LeastLevels = 1000;
    private const int LeastLevelsAhead = 20;

    [Inject] private readonly Container _container = null!;

    private Func<int, ExpScrollElementData> _rowOf = null!;
    private int _count;

    public required RecyclingList List { get; init; }

    public required Template RowTemplate { get; init; }

    public required float RowHeight { get; init; }

    /// <summary>The player's level stands second, below the one that he has left.</summary>
    public void Show(ExpScrollElementData current, Func<int, ExpScrollElementData> rowOf, GameModel lastSeen)
    {
        (_rowOf, _count) = (rowOf, Math.Max(LeastLevels, current.Level + LeastLevelsAhead));
        List.Source = this;
        List.Jump(Math.Max(current.Level - 2, 0));
        (List.ViewOf(current.Level - 1) as ExpScrollElementView)?.PlayGain(current, lastSeen);
    }

    int IListSource.CountRows() => _count;

    float IListSource.SizeOf(int row) => RowHeight;

    ListRow IListSource.Show(int row)
    {
        var view = List.Take<ExpScrollElementView>(() => _container.Spawn<ExpScrollElementView>(RowTemplate, List.Scroll.Content).Rect);
        view.RefreshData(_rowOf(row + 1));
        return view;
    }
}
