using System.Numerics;

namespace Engine;

/// <summary>Cells side by side of which one stands in the middle; a swipe brings the next. <see cref="Carousel{TData,TCell}"/> fills it.</summary>
public abstract class Carousel : UiComponent, IPointerDrag, IUpdate
{
    /// <summary>A swipe of this part of a cell turns the page.</summary>
    private const float TurningPart = 0.15f;

    private readonly List<CarouselCell> _cells = [];
    private float _position;
    private int _dragStart;
    private bool _isDragged;

    /// <summary>Raised with the index of the cell that came to the middle.</summary>
    public event Action<int>? ActiveCellChanged;

    /// <summary>Raised when a cell comes into view and when it leaves it.</summary>
    public event Action<CarouselCell, bool>? CellVisibilityChanged;

    /// <summary>Raised after the cells were made or removed.</summary>
    public event Action? Refilled;

    public Vector2 CellSize { get; set; } = new(600, 400);

    public float Spacing { get; set; }

    /// <summary>After the last cell comes the first.</summary>
    public bool Loops { get; set; }

    public bool Draggable { get; set; } = true;

    /// <summary>How long a cell takes to the middle.</summary>
    public float SnapSeconds { get; set; } = 0.3f;

    public Easing SnapEase { get; set; } = Ease.OutCubic;

    public int ActiveCell { get; private set; }

    public IReadOnlyList<CarouselCell> Cells => _cells;

    private float Step => CellSize.X + Spacing;

    public void ScrollTo(int index, bool atOnce = false)
    {
        if (_cells.Count == 0)
            return;
        World.Tweens.Kill(this);
        var target = Loops ? Nearest + Distance(index - Nearest) : Math.Clamp(index, 0, _cells.Count - 1);
        if (atOnce)
            Move(target);
        else
            World.Tweens.To(this, static c => c._position, static (c, v) => c.Move(v), target, SnapSeconds).Ease(SnapEase).InRealTime();
    }

    public void ScrollToNext() => ScrollTo(Nearest + 1);

    public void ScrollToPrevious() => ScrollTo(Nearest - 1);

    /// <summary>Removes all cells; what they adopted goes with them unless it found another parent.</summary>
    public void Cleanup()
    {
        World.Tweens.Kill(this);
        foreach (var cell in _cells)
            cell.Node.Destroy();
        _cells.Clear();
        _position = 0;
        ActiveCell = 0;
        Refilled?.Invoke();
    }

    public void Update()
    {
        if (_isDragged && !Draggable)
            EndDrag();
    }

    bool IPointerDrag.Follows(Vector2 way) => Draggable && Math.Abs(way.X) > Math.Abs(way.Y);

    void IPointerDrag.OnDragBegin(PointerEvent pointer)
    {
        if (!Draggable)
            return;
        World.Tweens.Kill(this);
        _isDragged = true;
        _dragStart = Nearest;
    }

    void IPointerDrag.OnDrag(PointerEvent pointer)
    {
        if (!_isDragged || _cells.Count == 0)
            return;
        var move = Node.FromWorld(pointer.Position).X - Node.FromWorld(pointer.Position - pointer.Movement).X;
        var next = _position - move / Step;
        var isBeyond = !Loops && (next < 0 || next > _cells.Count - 1);
        Move(isBeyond ? _position - move / Step / 3 : next);
    }

    void IPointerDrag.OnDragEnd(PointerEvent pointer) => EndDrag();

    protected override void OnDisable() => _isDragged = false;

    private protected void Fill(IEnumerable<CarouselCell> cells)
    {
        Cleanup();
        foreach (var cell in cells)
        {
            cell.Index = _cells.Count;
            _cells.Add(cell);
        }
        Refilled?.Invoke();
        Move(0);
    }

    private int Nearest => (int)MathF.Round(_position);

    private void EndDrag()
    {
        if (!_isDragged)
            return;
        _isDragged = false;
        var way = _position - _dragStart;
        var pages = Math.Abs(way) < TurningPart ? 0 : Math.Max(1, (int)MathF.Round(Math.Abs(way)));
        ScrollTo(_dragStart + Math.Sign(way) * pages);
    }

    private void Move(float position)
    {
        _position = position;
        var reach = (Rect.Size.X + CellSize.X) / 2;
        foreach (var cell in _cells)
        {
            var place = Step * Distance(cell.Index - position);
            cell.Rect.AnchoredPosition = new Vector2(place, 0);
            SetVisible(cell, Math.Abs(place) < reach - 0.5f);
        }
        if (_cells.Count == 0)
            return;
        var active = Loops ? (Nearest % _cells.Count + _cells.Count) % _cells.Count : Math.Clamp(Nearest, 0, _cells.Count - 1);
        if (active == ActiveCell)
            return;
        ActiveCell = active;
        ActiveCellChanged?.Invoke(active);
    }

    /// <summary>In a loop, the shorter way around.</summary>
    private float Distance(float cells) =>
        Loops ? cells - _cells.Count * MathF.Round(cells / _cells.Count) : cells;

    private void SetVisible(CarouselCell cell, bool isVisible)
    {
        if (cell.IsVisible == isVisible)
            return;
        cell.SetVisible(isVisible);
        CellVisibilityChanged?.Invoke(cell, isVisible);
    }
}
