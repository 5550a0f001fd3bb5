using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>A colour with parts from 0 to 1, not premultiplied.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(1, 1, 1, 0);

    /// <summary>From "#RGB", "#RRGGBB" or "#RRGGBBAA", with or without the sign.</summary>
    public static Color Hex(string text) =>
        TryHex(text, out var color) ? color : throw new FormatException($"{text} is no colour.");

    public static bool TryHex(string text, out Color color)
    {
        color = White;
        var digits = text.TrimStart('#');
        if (digits.Length == 3)
            digits = string.Concat(digits.Select(digit => new string(digit, 2)));
        if (digits.Length == 6)
            digits += "FF";
        if (digits.Length != 8 ||
            !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value))
            return false;
        color = new Color((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
        return true;
    }

    public static Color Lerp(Color from, Color to, float part) =>
        From(Vector4.Lerp(from.AsVector(), to.AsVector(), part));

    /// <summary>Part by part, as light through coloured glass.</summary>
    public static Color operator *(Color one, Color other) => From(one.AsVector() * other.AsVector());

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public Color Fade(float factor) => this with { A = A * factor };

    public Vector4 AsVector() => new(R, G, B, A);

    private static Color From(Vector4 parts) => new(parts.X, parts.Y, parts.Z, parts.W);
}
