using System.Numerics;

namespace Engine;

/// <summary>Shows the rows of a source from above in the scroll view of its node, with no more views than are visible.</summary>
public sealed class RecyclingList : UiComponent, ILateUpdate
{
    private readonly List<float> _ends = [];
    private readonly List<ListRow> _shown = [];
    private readonly List<ListRow> _spare = [];
    private IListSource? _source;
    private float _lastPosition;

    /// <summary>Raised with the scroll position whenever it changed.</summary>
    public event Action<float>? Scrolled;

    public IListSource? Source
    {
        get => _source;
        set
        {
            _source = value;
            if (HasNode && Node.IsLive)
                Reload();
        }
    }

    /// <summary>Room below the last row, from the next reload on.</summary>
    public float EndPadding { get; set; }

    public ScrollView Scroll => Node.Need<ScrollView>();

    public int Count => _ends.Count;

    /// <summary>How far the start of the list lies above the viewport; it stays between the ends.</summary>
    public float Position
    {
        get => Top - Scroll.Viewport.LocalBounds.Top;
        set
        {
            Scroll.Stop();
            var most = Math.Max(0, Content.Size.Y - Scroll.Viewport.Size.Y);
            var move = Math.Clamp(value, 0, most) - Position;
            Content.LocalPosition += new Vector2(0, move);
            ShowRows();
        }
    }

    private RectNode Content => Scroll.Content;

    private float Top => Content.LocalPosition.Y + Content.LocalBounds.Top;

    /// <summary>Asks for everything anew and goes to a part of the way, from 0 at the start to 1 at the end.</summary>
    public void Reload(float part = 0)
    {
        Measure();
        Position = part * Math.Max(0, Content.Size.Y - Scroll.Viewport.Size.Y);
    }

    /// <summary>Asks for everything anew and stays where it is.</summary>
    public void ReloadInPlace()
    {
        var position = Position;
        Measure();
        Position = position;
    }

    /// <summary>
    /// Brings a row to a place in the viewport: each is a part of the height, from 0 at the top, so (0, 0) lays the
    /// upper edge of the row on that of the viewport.
    /// </summary>
    public void Jump(int row, float atView = 0, float atRow = 0) => Position = PositionOf(row, atView, atRow);

    public Tween TweenTo(int row, float seconds, float atView = 0, float atRow = 0) =>
        World.Tweens.To(this, static l => l.Position, static (l, v) => l.Position = v, PositionOf(row, atView, atRow), seconds)
            .InRealTime();

    /// <summary>The view that shows a row, or none while the row is out of sight.</summary>
    public ListRow? ViewOf(int row)
    {
        foreach (var view in _shown)
        {
            if (view.RowIndex == row)
                return view;
        }
        return null;
    }

    /// <summary>A view that is no longer needed, or a new one; sources call it for the row they show.</summary>
    /// <param name="make">May put its view into the content itself.</param>
    public T Take<T>(Func<RectNode> make) where T : ListRow
    {
        if (_spare.Find(static view => view is T) is T used)
        {
            _spare.Remove(used);
            return used;
        }
        var made = make();
        return (made.IsLive ? made : World.Scenes.Put(made, Content)).Need<T>();
    }

    public void LateUpdate()
    {
        ShowRows();
        var position = Position;
        if (position == _lastPosition)
            return;
        _lastPosition = position;
        Scrolled?.Invoke(position);
    }

    protected override void OnCreate() => Reload();

    private void Measure()
    {
        while (_shown.Count > 0)
            Hide(_shown.Count - 1);
        _ends.Clear();
        var end = 0f;
        for (var row = 0; row < (_source?.CountRows() ?? 0); row++)
        {
            end += _source!.SizeOf(row);
            _ends.Add(end);
        }
        Content.Resize(1, end + EndPadding);
    }

    private float PositionOf(int row, float atView, float atRow)
    {
        if (_ends.Count == 0)
            return 0;
        row = Math.Clamp(row, 0, _ends.Count - 1);
        var start = StartOf(row);
        return start + (_ends[row] - start) * atRow - Scroll.Viewport.Size.Y * atView;
    }

    private float StartOf(int row) => row == 0 ? 0 : _ends[row - 1];

    private void ShowRows()
    {
        if (_source == null)
            return;
        var top = Position;
        var bottom = top + Scroll.Viewport.Size.Y;
        for (var i = _shown.Count - 1; i >= 0; i--)
        {
            var row = _shown[i].RowIndex;
            if (_ends[row] <= top || StartOf(row) >= bottom)
                Hide(i);
        }
        for (var row = FirstBelow(top); row < _ends.Count && StartOf(row) < bottom; row++)
        {
            if (ViewOf(row) == null)
                Show(row);
        }
    }

    private int FirstBelow(float position)
    {
        var found = _ends.BinarySearch(position);
        return found >= 0 ? found + 1 : ~found;
    }

    private void Show(int row)
    {
        var view = _source!.Show(row);
        view.RowIndex = row;
        view.Node.SetActive(true);
        _shown.Add(view);
        var start = StartOf(row);
        view.Rect.Spanning(Anchor.TopLeft, Anchor.TopRight, top: start, bottom: -_ends[row]);
    }

    private void Hide(int index)
    {
        var view = _shown[index];
        _shown.RemoveAt(index);
        _spare.Add(view);
        view.Node.SetActive(false);
    }
}

/// <summary>Tells a <see cref="RecyclingList"/> what to show.</summary>
public interface IListSource
{
    int CountRows();

    /// <summary>The height of a row.</summary>
    float SizeOf(int row);

    /// <summary>The row, filled in; <see cref="RecyclingList.Take{T}"/> gives a used view or a new one.</summary>
    ListRow Show(int row);
}

/// <summary>A view that shows one row of a <see cref="RecyclingList"/> and later another.</summary>
public abstract class ListRow : UiComponent
{
    /// <summary>The row that it shows now.</summary>
    public int RowIndex { get; internal set; }
}
