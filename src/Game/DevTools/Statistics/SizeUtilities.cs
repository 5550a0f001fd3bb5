namespace Zorvel.DevTools;

public static class SizeUtilities
{
    private static readonly string[] SizeSuffixes = ["bytes", "KB", "MB", "GB", "TB", "PB", "EB", "ZB", "YB"];

    /// <param name="decimalPlaces">Only decides from where on the next unit is taken.</param>
    public static string SizeSuffix(long value, int decimalPlaces)
    {
        if (value < 1 || decimalPlaces < 0)
            return "0.0 KB";
        var unit = (int)(long.Log2(value) / 10);
        var size = (decimal)value / (1L << (unit * 10));
        if (Math.Round(size, decimalPlaces) >= 1000)
            (size, unit) = (size / 1024, unit + 1);
        return $"{size:n2} {SizeSuffixes[unit]}";
    }
}
