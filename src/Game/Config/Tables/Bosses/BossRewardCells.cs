namespace Zorvel.Config.Tables;

/// <summary>Reads the cells of the boss sheets that hold arrays, or a dash for none.</summary>
internal static class BossRewardCells
{
    public static int[]? Numbers(this SheetRow row, string column) =>
        row.Parse(column, cell => cell == "-" ? null : cell.TryParseToJson<int[]>());

    public static Vector2Int? Range(this SheetRow row, string column)
    {
        switch (row.Numbers(column))
        {
            case null:
                return null;
            case [var least, var most, ..]:
                return new Vector2Int(least, most);
            default:
                row.Fatal(column, "a range is two numbers, such as [1, 3]");
                return null;
        }
    }
}
