using System.Numerics;

namespace Engine;

/// <summary>Cells side by side of which one stands in the middle; a swipe brings the next. <see cref="Carousel{TData,TCell}"/> fills it.</summary>
public abstract class Carousel : UiComponent, IPointerDrag, IResized
{
    /// <summary>A swipe of this part of a cell turns the page.</summary>
    private const float TurningPart = 0.15f;

    /// <summary>How long a cell takes to the middle.</summary>
    private const float SnapSeconds = 0.3f;

    private readonly List<CarouselCell> _cells = [];
    private float _position;
    private int _dragStart;
    private bool _isDragged;

    /// <summary>Raised with the index of the cell that came to the middle.</summary>
    public event Action<int>? ActiveCellChanged;

    /// <summary>Raised when a cell comes into view and when it leaves it.</summary>
    public event Action<CarouselCell, bool>? CellVisibilityChanged;

    /// <summary>Raised after the cells were made.</summary>
    public event Action? Refilled;

    public Vector2 CellSize { get; set; } = new(600, 400);

    public float Spacing { get; set; }

    public bool Draggable
    {
        get;
        set
        {
            field = value;
            if (!value)
                EndDrag();
        }
    } = true;

    public int ActiveCell { get; private set; }

    public IReadOnlyList<CarouselCell> Cells => _cells;

    /// <summary>At rest no neighbour looks in from the side, however wide the carousel is.</summary>
    private float Step => Math.Max(CellSize.X + Spacing, Reach);

    private float Reach => (Rect.Size.X + CellSize.X) / 2;

    public void ScrollTo(int index, bool atOnce = false)
    {
        if (_cells.Count == 0)
            return;
        World.Tweens.Kill(this);
        var target = Math.Clamp(index, 0, _cells.Count - 1);
        if (atOnce)
            Move(target);
        else
            World.Tweens.To(this, static c => c._position, static (c, v) => c.Move(v), target, SnapSeconds).Ease(Ease.OutCubic).InRealTime();
    }

    public void ScrollToNext() => ScrollTo(Nearest + 1);

    public void ScrollToPrevious() => ScrollTo(Nearest - 1);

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
        var isBeyond = next < 0 || next > _cells.Count - 1;
        Move(isBeyond ? _position - move / Step / 3 : next);
    }

    void IPointerDrag.OnDragEnd(PointerEvent pointer) => EndDrag();

    void IResized.OnResized()
    {
        if (_cells.Count > 0)
            Move(_position);
    }

    protected override void OnDisable() => EndDrag();

    /// <summary>What the old cells adopted goes with them unless it found another parent.</summary>
    private protected void Fill(IEnumerable<CarouselCell> cells)
    {
        World.Tweens.Kill(this);
        foreach (var cell in _cells)
            cell.Node.Destroy();
        _cells.Clear();
        ActiveCell = 0;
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
        var pages = Math.Abs(way) * Step < TurningPart * CellSize.X ? 0 : Math.Max(1, (int)MathF.Round(Math.Abs(way)));
        ScrollTo(_dragStart + Math.Sign(way) * pages);
    }

    private void Move(float position)
    {
        _position = position;
        var reach = Reach;
        foreach (var cell in _cells)
        {
            var place = Step * (cell.Index - position);
            cell.Rect.AnchoredPosition = new Vector2(place, 0);
            SetVisible(cell, Math.Abs(place) < reach - 0.5f);
        }
        if (_cells.Count == 0)
            return;
        var active = Math.Clamp(Nearest, 0, _cells.Count - 1);
        if (active == ActiveCell)
            return;
        ActiveCell = active;
        ActiveCellChanged?.Invoke(active);
    }

    private void SetVisible(CarouselCell cell, bool isVisible)
    {
        if (cell.IsVisible == isVisible)
            return;
        cell.IsVisible = isVisible;
        CellVisibilityChanged?.Invoke(cell, isVisible);
    }
}

/// <summary>A carousel with one cell for each item.</summary>
public class Carousel<TData, TCell> : Carousel where TCell : CarouselCell<TData>, new()
{
    public void Setup(IEnumerable<TData> items) => Fill([.. items.Select(Make)]);

    private TCell Make(TData item)
    {
        var cell = new TCell();
        World.Scenes.Put(new RectNode("Cell") { cell }.Sized(CellSize.X, CellSize.Y), Node);
        cell.Refresh(item);
        return cell;
    }
}

/// <summary>One place of a carousel.</summary>
public abstract class CarouselCell : UiComponent
{
    public int Index { get; internal set; }

    /// <summary>Whether any of it lies inside the carousel.</summary>
    public bool IsVisible { get; internal set; }
}

/// <summary>A cell that shows an item.</summary>
public abstract class CarouselCell<TData> : CarouselCell
{
    /// <summary>Called once, when the carousel is filled.</summary>
    public abstract void Refresh(TData data);
}
