using System.Globalization;

namespace Zorvel.Framework.Extensions;

/// <summary>Counts up or down in a text. Killing the text's tweens stops the count.</summary>
public static class TextCounterExtensions
{
    /// <param name="culture">Whose signs part the thousands; by default commas do.</param>
    public static Tween DoCounter(
        this Label target, long fromValue, long endValue, float duration, bool addThousandsSeparator = false, CultureInfo? culture = null) =>
        target.DoCounterPrefix(fromValue, endValue, "", duration, addThousandsSeparator, culture);

    public static Tween DoCounterPrefix(
        this Label target, long fromValue, long endValue, string prefix, float duration, bool addThousandsSeparator = false, CultureInfo? culture = null)
    {
        var format = addThousandsSeparator ? "N0" : "D";
        return target.TweenNumber(
            fromValue, endValue, duration, value => prefix + value.ToString(format, culture ?? CultureInfo.InvariantCulture));
    }

    /// <summary>Writes large numbers short, such as 12.4K.</summary>
    public static Tween DoCounterConvertedToLetters(this Label target, long fromValue, long endValue, float duration) =>
        target.TweenNumber(fromValue, endValue, duration, static value => NumbersConverter.Convert(value));

    /// <param name="stringToFormat">The number takes the place of {0}.</param>
    public static Tween DoCounterStringFormat(this Label target, long fromValue, long endValue, string stringToFormat, float duration) =>
        target.TweenNumber(fromValue, endValue, duration, value => string.Format(CultureInfo.InvariantCulture, stringToFormat, value));
}
