using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Tells of each small square of a picture how much it covers of what lies behind.</summary>
internal sealed class Cover
{
    /// <summary>All of it is hidden.</summary>
    public const byte Solid = 255;

    private const int Side = 8;
    private const uint Alpha = 0xFF000000;

    private readonly int _columns;
    private readonly int _rows;
    private readonly Vector2 _squares;
    private readonly byte[] _strengths;

    public Cover(Pixels pixels)
    {
        (_columns, _rows) = ((pixels.Width + Side - 1) / Side, (pixels.Height + Side - 1) / Side);
        _squares = new Vector2(pixels.Width, pixels.Height) / Side;
        _strengths = new byte[_columns * _rows];
        var dots = MemoryMarshal.Cast<byte, uint>(pixels.Data.AsSpan());
        for (var row = 0; row < _rows; row++)
        {
            for (var column = 0; column < _columns; column++)
                _strengths[row * _columns + column] = Look(dots, pixels, column * Side, row * Side);
        }
    }

    /// <summary>
    /// Of a part of the picture, in parts of its size: solid if all of it is, or else the strongest alpha in it.
    /// </summary>
    public byte Between(Vector2 from, Vector2 to)
    {
        var (left, top, right, bottom) = Squares(from, to);
        var (weakest, strongest) = (Solid, (byte)0);
        for (var row = top; row <= bottom; row++)
        {
            foreach (var strength in _strengths.AsSpan(row * _columns + left, right - left + 1))
                (weakest, strongest) = (Math.Min(weakest, strength), Math.Max(strongest, strength));
        }
        return weakest == Solid ? Solid : Math.Min(strongest, (byte)(Solid - 1));
    }

    /// <summary>The least rectangle around all of a part that is so strong, in parts of the picture's size; empty if nothing is.</summary>
    public (Vector2 From, Vector2 To) Around(Vector2 from, Vector2 to, byte least)
    {
        var (left, top, right, bottom) = Squares(from, to);
        while (top <= bottom && !HasInRow(top, left, right, least))
            top++;
        while (top <= bottom && !HasInRow(bottom, left, right, least))
            bottom--;
        if (top > bottom)
            return default;
        while (!HasInColumn(left, top, bottom, least))
            left++;
        while (!HasInColumn(right, top, bottom, least))
            right--;
        var margin = new Vector2(1f / Side);
        return ((new Vector2(left, top) - margin) / _squares, (new Vector2(right + 1, bottom + 1) + margin) / _squares);
    }

    /// <summary>A dot more on each side counts, as the filter mixes it in.</summary>
    private (int Left, int Top, int Right, int Bottom) Squares(Vector2 from, Vector2 to)
    {
        var margin = new Vector2(1f / Side);
        var (min, max) = (Vector2.Min(from, to) * _squares - margin, Vector2.Max(from, to) * _squares + margin);
        var (left, top) = (Math.Clamp((int)min.X, 0, _columns - 1), Math.Clamp((int)min.Y, 0, _rows - 1));
        return (left, top, Math.Clamp((int)max.X, left, _columns - 1), Math.Clamp((int)max.Y, top, _rows - 1));
    }

    private bool HasInRow(int row, int left, int right, byte least) =>
        _strengths.AsSpan(row * _columns + left, right - left + 1).ContainsAnyInRange(least, Solid);

    private bool HasInColumn(int column, int top, int bottom, byte least)
    {
        for (var row = top; row <= bottom; row++)
        {
            if (_strengths[row * _columns + column] >= least)
                return true;
        }
        return false;
    }

    private static byte Look(ReadOnlySpan<uint> dots, Pixels pixels, int left, int top)
    {
        var (weakest, strongest) = (uint.MaxValue, 0u);
        for (var y = top; y < Math.Min(top + Side, pixels.Height); y++)
        {
            foreach (var dot in dots.Slice(y * pixels.Width + left, Math.Min(Side, pixels.Width - left)))
                (weakest, strongest) = (Math.Min(weakest, dot), Math.Max(strongest, dot));
        }
        return weakest >= Alpha ? Solid : (byte)Math.Min(strongest >> 24, Solid - 1u);
    }
}
