using System.Globalization;

namespace Zorvel.Data;

/// <summary>The numbers of one buff at one level.</summary>
public abstract record BuffData
{
    /// <summary>By how many percents a multiplier changes something, up or down.</summary>
    public static double ConvertToPercents(float val) => Math.Round((double)((val > 1 ? val - 1 : 1 - val) * 100), 2);

    /// <summary>Fills the places of a card's text.</summary>
    /// <param name="formatValue">A factor is written as it is, not as the percents that it adds or takes.</param>
    public string Format(string text, bool formatValue) => string.Format(CultureInfo.CurrentCulture, text, Values(formatValue));

    /// <summary>The same with what the level of the weapon kind adds; none if levels cannot improve such a buff.</summary>
    public virtual BuffData? WithBonus(float bonus) => null;

    protected static double Percents(float part) => ConvertToPercents(1 - part);

    /// <summary>What stands at {0}, {1} and {2}.</summary>
    protected abstract object[] Values(bool formatValue);
}
