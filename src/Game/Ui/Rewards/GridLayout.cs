using System.Numerics;

namespace Zorvel.Ui.Rewards;

/// <summary>A grid whose last line, when it is not full, is aligned by itself.</summary>
public sealed class GridLayout : GridGroup
{
    protected override void PlaceCells()
    {
        var (columns, rows) = CountCells();
        var perLine = FillsColumnsFirst ? rows : columns;
        var inLastLine = (Members.Count - 1) % perLine + 1;
        var full = StartOf(columns, rows);
        var last = FillsColumnsFirst ? full with { Y = StartOf(columns, inLastLine).Y } : full with { X = StartOf(inLastLine, rows).X };
        for (var i = 0; i < Members.Count; i++)
        {
            var (place, line) = (i % perLine, i / perLine);
            var (column, row) = FillsColumnsFirst ? (line, place) : (place, line);
            var start = i < Members.Count - inLastLine ? full : last;
            PlaceCell(Members[i], start + (CellSize + Spacing) * new Vector2(column, row));
        }
    }

    private Vector2 StartOf(int columns, int rows)
    {
        var needed = new Vector2(columns, rows) * (CellSize + Spacing) - Spacing;
        return new(StartOffset(0, needed.X), StartOffset(1, needed.Y));
    }
}
