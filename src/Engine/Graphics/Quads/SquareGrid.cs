using System.Numerics;

namespace Engine;

/// <summary>Squares over the picture, each row of them in the bits of one number, and which of them are hidden.</summary>
internal sealed class SquareGrid
{
    /// <summary>In pixels. Twice as large ones would save 5 % less of the time that drawing takes a software driver.</summary>
    private const int Side = 16;

    /// <summary>In a wide window the squares are larger.</summary>
    private const int MostColumns = 64;

    private Vector2 _corner;
    private Vector2 _scale;
    private int _columns;
    private int _rows;
    private ulong[] _hidden = [];

    /// <param name="size">Of the picture, in pixels.</param>
    public void Lay(Bounds view, Vector2 size)
    {
        var side = Side * MathF.Ceiling(size.X / (Side * MostColumns));
        (_corner, _scale) = (view.Min, size / view.Size / side);
        (_columns, _rows) = ((int)MathF.Ceiling(size.X / side), (int)MathF.Ceiling(size.Y / side));
        if (_hidden.Length < _rows)
            _hidden = new ulong[_rows];
        ShowAll();
    }

    public void ShowAll() => Array.Clear(_hidden);

    /// <summary>Those that an area touches.</summary>
    public Squares Under(Bounds area)
    {
        var (min, max) = ((area.Min - _corner) * _scale, (area.Max - _corner) * _scale);
        return new Squares(
            (int)Math.Max(min.X, 0), (int)Math.Min(MathF.Ceiling(max.X), _columns), (int)Math.Max(min.Y, 0), (int)Math.Min(MathF.Ceiling(max.Y), _rows));
    }

    public Bounds AreaOf(in Squares squares) =>
        new(_corner + new Vector2(squares.Left, squares.Bottom) / _scale, _corner + new Vector2(squares.Right, squares.Top) / _scale);

    /// <summary>Those of a row that are to be seen.</summary>
    public ulong Shown(int row, ulong columns) => columns & ~_hidden[row];

    public void Hide(int row, ulong columns) => _hidden[row] |= columns;

    public bool AreHidden(in Squares squares)
    {
        for (var row = squares.Bottom; row < squares.Top; row++)
        {
            if (Shown(row, squares.Columns) != 0)
                return false;
        }
        return true;
    }
}

/// <summary>A rectangle of squares, from the lower left; the last ones are no part of it.</summary>
internal readonly record struct Squares(int Left, int Right, int Bottom, int Top)
{
    public bool IsEmpty => Left >= Right || Bottom >= Top;

    public int Count => (Right - Left) * (Top - Bottom);

    /// <summary>A bit for each.</summary>
    public ulong Columns => ulong.MaxValue >> (64 - (Right - Left)) << Left;
}
