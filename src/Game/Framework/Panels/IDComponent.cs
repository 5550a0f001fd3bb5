namespace Zorvel.Framework.Panels;

/// <summary>Tells which panel a window is: by the name of its node.</summary>
public sealed class IDComponent : Component
{
    private int _id;

    public int Id => _id != 0 ? _id : _id = IndexGenerator.GenerateIndex(Node.Name);
}

/// <summary>Turns names into numbers that stay the same for ever: saved and configured values refer to them.</summary>
public static class IndexGenerator
{
    /// <summary>0 for no name.</summary>
    public static int GenerateIndex(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return 0;
        var hash = Doubled(text[0]) + text.Length;
        for (var i = 0; i < text.Length; i++)
        {
            var sign = Doubled(text[i]);
            hash = unchecked(hash + ((sign * i * i) ^ 0x99AA03) + sign * i + i * 101161 + 303483);
        }
        return hash;
    }

    private static int Doubled(char sign) => sign | (sign << 16);
}
