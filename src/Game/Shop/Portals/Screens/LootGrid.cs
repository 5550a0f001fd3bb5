using System.Numerics;

namespace Zorvel.Shop.Portals;

/// <summary>Where the loot lies: in rows of about the same length around the middle, and the less of it the larger.</summary>
public static class LootGrid
{
    private const float Gutter = 12;

    public static float SizeOf(int count) => count switch { 1 => 440, <= 3 => 300, <= 12 => 232, _ => 182 };

    public static Vector2 PlaceOf(int index, int count)
    {
        var columns = count > 12 ? 5 : 4;
        var rows = (count + columns - 1) / columns;
        var row = 0;
        while (index >= FirstOf(row + 1))
            row++;
        var middle = (FirstOf(row) + FirstOf(row + 1) - 1) / 2f;
        return new Vector2(index - middle, (rows - 1) / 2f - row) * (SizeOf(count) + Gutter);

        int FirstOf(int line) => (line * count + rows / 2) / rows;
    }
}
