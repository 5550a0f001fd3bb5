using System.Numerics;

namespace Engine;

public sealed partial class DrawList
{
    /// <summary>Smaller pictures are drawn whole or not at all.</summary>
    private const int LeastSquares = 4;

    private readonly SquareGrid _grid = new();
    private readonly List<Bounds> _pieces = [];
    private Pieces[] _piecesOf = [];
    private ulong[] _shown = [];
    private Vertex[] _spare = new Vertex[FirstRoom];

    /// <summary>Leaves out what nobody would see: whatever lies behind something solid, and the parts of pictures that are empty or too faint.</summary>
    /// <param name="size">Of the picture, in pixels.</param>
    internal void LeaveOutUnseen(Bounds view, Vector2 size)
    {
        _grid.Lay(view, size);
        _pieces.Clear();
        if (_piecesOf.Length < _count / 4)
            _piecesOf = new Pieces[_vertices.Length / 4];
        var end = _count / 4;
        for (var i = Batches.Count - 1; i >= 0; i--)
        {
            var batch = Batches[i];
            for (var quad = end - 1; quad >= batch.FirstQuad; quad--)
                _piecesOf[quad] = batch.Stencil.Use == StencilUse.Write ? Pieces.Whole : Look(batch, new Quad(_vertices.AsSpan(quad * 4, 4)));
            end = batch.FirstQuad;
            // The copy is of all that the group will hide.
            if (batch.TakesBackdrop)
                _grid.ShowAll();
        }
        KeepSeen();
    }

    /// <summary>Finds the pieces of a quad that are worth drawing, and remembers what it hides.</summary>
    private Pieces Look(in Batch batch, Quad quad)
    {
        var squares = _grid.Under(quad.Area);
        if (squares.IsEmpty || _grid.AreHidden(squares))
            return default;
        if (batch.Texture.Cover is not { } cover || !quad.IsPicture)
            return Pieces.Whole;
        var (from, to) = cover.Around(quad.Texture.From, quad.Texture.To, quad.Paint.LeastSeen);
        if (from == to)
            return default;
        quad.Crop(from, to);
        squares = _grid.Under(quad.Area);
        if (squares.Count < LeastSquares || !quad.IsUpright || quad.Area.IsEmpty)
            return Pieces.Whole;
        return LookThrough(cover, quad, squares, hides: batch.Stencil == default && quad.Paint.IsSolid) ? Pieces.Whole : Cut(squares, quad.Area);
    }

    /// <summary>Finds the squares in which a picture is to be seen; true if it is in all of them.</summary>
    private bool LookThrough(Cover cover, Quad quad, in Squares squares, bool hides)
    {
        if (_shown.Length < squares.Top)
            _shown = new ulong[squares.Top];
        var (area, least, isWhole) = (quad.Area, quad.Paint.LeastSeen, true);
        for (var row = squares.Bottom; row < squares.Top; row++)
        {
            var shown = _grid.Shown(row, squares.Columns);
            for (var open = shown; open != 0; open &= open - 1)
            {
                var column = BitOperations.TrailingZeroCount(open);
                var square = _grid.AreaOf(new Squares(column, column + 1, row, row + 1));
                var part = square.Intersect(area);
                var strength = cover.Between(quad.TextureAt(part.Min), quad.TextureAt(part.Max));
                if (strength < least)
                    shown &= ~(1ul << column);
                else if (strength == Cover.Solid && hides && part == square)
                    _grid.Hide(row, 1ul << column);
            }
            _shown[row] = shown;
            isWhole &= shown == squares.Columns;
        }
        return isWhole;
    }

    /// <summary>Cuts an area into as few pieces as its shown squares allow. Neighbours share the same numbers, or the driver would leave gaps.</summary>
    private Pieces Cut(in Squares squares, Bounds area)
    {
        var first = _pieces.Count;
        for (int from = squares.Bottom, to; from < squares.Top; from = to)
        {
            to = from + 1;
            while (to < squares.Top && _shown[to] == _shown[from])
                to++;
            for (int left = squares.Left, right; left < squares.Right; left = right)
            {
                var isShown = IsShown(left);
                right = left + 1;
                while (right < squares.Right && IsShown(right) == isShown)
                    right++;
                if (isShown)
                    _pieces.Add(_grid.AreaOf(new Squares(left, right, from, to)).Intersect(area));
            }

            bool IsShown(int column) => (_shown[from] >> column & 1) != 0;
        }
        return new Pieces(first, _pieces.Count - first);
    }

    /// <summary>Writes anew what is to be drawn.</summary>
    private void KeepSeen()
    {
        if (_spare.Length < _count + _pieces.Count * 4)
            _spare = new Vertex[Math.Max(_vertices.Length, (_count + _pieces.Count * 4) * 2)];
        var (quads, batches, count) = (_count / 4, 0, 0);
        for (var i = 0; i < Batches.Count; i++)
        {
            var (batch, first, end) = (Batches[i], count / 4, i + 1 < Batches.Count ? Batches[i + 1].FirstQuad : quads);
            for (var quad = batch.FirstQuad; quad < end; quad++)
                count += Keep(_vertices.AsSpan(quad * 4, 4), _piecesOf[quad], _spare.AsSpan(count));
            if (count / 4 > first || batch.TakesBackdrop)
                Batches[batches++] = batch with { FirstQuad = first };
        }
        Batches.RemoveRange(batches, Batches.Count - batches);
        (_vertices, _spare, _count) = (_spare, _vertices, count);
    }

    private int Keep(Span<Vertex> quad, Pieces pieces, Span<Vertex> target)
    {
        if (pieces == Pieces.Whole)
            quad.CopyTo(target);
        else
        {
            for (var i = 0; i < pieces.Count; i++)
                new Quad(quad).CopyPart(_pieces[pieces.First + i], target.Slice(i * 4, 4));
        }
        return pieces.Count * 4;
    }

    /// <summary>The pieces of a quad that are drawn.</summary>
    private readonly record struct Pieces(int First, int Count)
    {
        public static readonly Pieces Whole = new(-1, 1);
    }
}
