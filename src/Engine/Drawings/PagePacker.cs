/*
 * Packs boxes by keeping the upper outline of all that is placed as a row of steps. Place tries
 * the left end of each step, TopOver tells how low the box can lie there, and Raise lifts the
 * outline over it.
 */
namespace Engine;

/// <summary>Finds places for rectangles on one page: each goes where the pile below it is lowest.</summary>
internal sealed class PagePacker(int width, int height)
{
    private readonly record struct Step(int X, int Y, int Width);

    /// <summary>
    /// From left to right, without gaps or overlaps, covering the whole width.
    /// </summary>
    private readonly List<Step> _skyline = [new(0, 0, width)];

    public int UsedWidth { get; private set; }

    public int UsedHeight { get; private set; }

    public (int X, int Y)? Place(int boxWidth, int boxHeight)
    {
        // One more than the greatest y that fits: on 1023 rows a box of 100 may start at 923, so
        // the limit is 924. Equal heights go to the leftmost step.
        var best = (Index: -1, Y: height - boxHeight + 1);
        for (var i = 0; i < _skyline.Count; i++)
        {
            if (TopOver(i, boxWidth) is { } top && top < best.Y)
                best = (i, top);
        }
        if (best.Index < 0)
            return null;

        var x = _skyline[best.Index].X;
        Raise(best.Index, new Step(x, best.Y + boxHeight, boxWidth));
        UsedWidth = Math.Max(UsedWidth, x + boxWidth);
        UsedHeight = Math.Max(UsedHeight, best.Y + boxHeight);
        return (x, best.Y);
    }

    private int? TopOver(int index, int boxWidth)
    {
        if (_skyline[index].X + boxWidth > width)
            return null;
        // The box rests on the highest step beneath it.
        var top = 0;
        for (var left = boxWidth; left > 0; left -= _skyline[index++].Width)
            top = Math.Max(top, _skyline[index].Y);
        return top;
    }

    private void Raise(int index, Step step)
    {
        _skyline.Insert(index, step);
        var end = step.X + step.Width;
        while (index + 1 < _skyline.Count && _skyline[index + 1] is var next && next.X < end)
        {
            // A step that is only partly covered keeps its rest: a box of 30 by 20 on (0, 0, 100)
            // leaves (0, 20, 30) and (30, 0, 70).
            _skyline.RemoveAt(index + 1);
            if (next.X + next.Width > end)
                _skyline.Insert(index + 1, new Step(end, next.Y, next.X + next.Width - end));
        }
    }
}
