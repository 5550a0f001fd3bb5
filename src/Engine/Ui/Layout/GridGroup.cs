using System.Numerics;

namespace Engine;

/// <summary>Members in cells of one size. Override <see cref="PlaceCells"/> to put the cells elsewhere.</summary>
public class GridGroup : LayoutGroup
{
    private Vector2 _cellSize = new(100);
    private Vector2 _spacing;
    private bool _fillsColumnsFirst;
    private GridLimit _limit;
    private int _limitCount = 1;

    public Vector2 CellSize
    {
        get => _cellSize;
        set => Change(ref _cellSize, value);
    }

    public Vector2 Spacing
    {
        get => _spacing;
        set => Change(ref _spacing, value);
    }

    public bool FillsColumnsFirst
    {
        get => _fillsColumnsFirst;
        set => Change(ref _fillsColumnsFirst, value);
    }

    public GridLimit Limit
    {
        get => _limit;
        set => Change(ref _limit, value);
    }

    /// <summary>How many columns or rows, where their number is fixed.</summary>
    public int LimitCount
    {
        get => _limitCount;
        set => Change(ref _limitCount, Math.Max(1, value));
    }

    protected override float MeasureMembers(int axis)
    {
        var count = Members.Count;
        var lines = _limit switch
        {
            GridLimit.Columns => axis == 0 ? _limitCount : Ceiling(count, _limitCount),
            GridLimit.Rows => axis == 1 ? _limitCount : Ceiling(count, _limitCount),
            _ => axis == 0 ? (int)MathF.Ceiling(MathF.Sqrt(count)) : Ceiling(count, CellsThatFit(0)),
        };
        return lines * _cellSize[axis] + Math.Max(0, lines - 1) * _spacing[axis];
    }

    protected internal sealed override void Arrange(int axis)
    {
        if (axis == 1 && Members.Count > 0)
            PlaceCells();
    }

    /// <summary>Gives every member its cell.</summary>
    protected virtual void PlaceCells()
    {
        var (columns, rows) = CountCells();
        var needed = new Vector2(columns, rows) * (_cellSize + _spacing) - _spacing;
        var start = new Vector2(StartOffset(0, needed.X), StartOffset(1, needed.Y));
        for (var i = 0; i < Members.Count; i++)
        {
            var (column, row) = _fillsColumnsFirst ? (i / rows, i % rows) : (i % columns, i / columns);
            PlaceCell(Members[i], start + (_cellSize + _spacing) * new Vector2(column, row));
        }
    }

    /// <summary>The upper left corner of the cell, from the upper left corner of the group, y down.</summary>
    protected void PlaceCell(RectNode member, Vector2 corner)
    {
        Place(member, 0, corner.X, _cellSize.X);
        Place(member, 1, corner.Y, _cellSize.Y);
    }

    /// <summary>How many cells lie side by side and how many lines there are.</summary>
    protected (int Columns, int Rows) CountCells()
    {
        var count = Members.Count;
        var (columns, rows) = _limit switch
        {
            GridLimit.Columns => (_limitCount, Ceiling(count, _limitCount)),
            GridLimit.Rows => (Ceiling(count, _limitCount), _limitCount),
            _ => (CellsThatFit(0), CellsThatFit(1)),
        };
        return _fillsColumnsFirst
            ? (Math.Clamp(columns, 1, Ceiling(count, rows)), Math.Min(rows, count))
            : (Math.Min(columns, count), Math.Clamp(rows, 1, Ceiling(count, columns)));
    }

    private int CellsThatFit(int axis)
    {
        const float rounding = 0.001f;
        var step = _cellSize[axis] + _spacing[axis];
        return step <= 0 ? int.MaxValue : Math.Max(1, (int)((Room(axis) + _spacing[axis] + rounding) / step));
    }

    private static int Ceiling(int count, int perLine) => (int)Math.Ceiling(count / (double)perLine);
}

/// <summary>What is fixed in a grid.</summary>
public enum GridLimit
{
    /// <summary>As many cells in a line as there is room for.</summary>
    None,
    Columns,
    Rows,
}
