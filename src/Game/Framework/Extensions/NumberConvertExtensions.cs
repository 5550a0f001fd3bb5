namespace Zorvel.Framework.Extensions;

public static class NumberConvertExtensions
{
    /// <summary>What is too large becomes the largest number there is.</summary>
    public static int ConvertLongToInt(this long value) => unchecked((int)Math.Min(value, int.MaxValue));
}
