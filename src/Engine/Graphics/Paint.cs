using System.Numerics;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// Colour and effects of a quad in eight bytes: red, green, blue, alpha; fill, grey, added light, number of the texture, with the
/// highest bit set if the fill spares what is dark.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
internal readonly record struct Paint
{
    /// <summary>Red stays weak enough for other uses of the colour; the eye needs more to see a flash.</summary>
    private const float FlashStrength = 1.8f;

    private const uint SparesDark = 1u << 31;
    private const uint FaintestStep = 2;

    private readonly uint _tint;
    private readonly uint _effects;

    private Paint(uint tint, uint effects) => (_tint, _effects) = (tint, effects);

    public static Paint Of(Color color, Material? material)
    {
        if (material == null)
            return new Paint(Pack(color), 0);
        var effects = (material.Greyscale ? 0xFF00u : 0) | (material.Additive ? 0xFF0000u : 0) | (material.SparesDark ? SparesDark : 0);
        return material.RedIsFlash
            ? new Paint(Pack(Color.White.WithAlpha(color.A)), effects | Byte(color.R * FlashStrength) | SparesDark)
            : new Paint(Pack(color), effects | Byte(material.Fill));
    }

    /// <summary>Where the picture is solid, nothing shines through.</summary>
    public bool IsSolid => _tint >> 24 == 255 && (_effects & 0xFF0000) == 0;

    /// <summary>The weakest alpha of a picture that still shows; what is below changes no colour by more than one step of 255.</summary>
    public byte LeastSeen => (byte)Math.Min(FaintestStep * 255 / Math.Max(_tint >> 24, 1), 255);

    /// <summary>It only tints the picture or adds its light.</summary>
    public bool IsPlain => (_effects & 0xFFFF) == 0;

    /// <summary>What to multiply the picture by, if it is plain.</summary>
    public Vector4 Shade
    {
        get
        {
            // Drivers that reckon in bytes cut off what is behind the point.
            var tint = new Vector4(_tint & 255, _tint >> 8 & 255, _tint >> 16 & 255, 255) / 255 * (_tint >> 24);
            return Vector4.Min((tint + new Vector4(0.1f)) / 255, Vector4.One) * new Vector4(1, 1, 1, 1 - (_effects >> 16 & 255) / 255f);
        }
    }

    public static Paint Silhouette(Color color) => new(Pack(color), 0xFF);

    public Paint Times(Color tint)
    {
        var color = new Color(_tint & 255, _tint >> 8 & 255, _tint >> 16 & 255, _tint >> 24) * tint;
        return new Paint(Pack(new Color(color.R / 255, color.G / 255, color.B / 255, color.A / 255)), _effects);
    }

    public Paint OnTexture(int number) => new(_tint, _effects & (SparesDark | 0xFFFFFF) | (uint)number << 24);

    private static uint Pack(Color color)
    {
        var parts = Vector4.Clamp(color.AsVector(), Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        var bytes = Vector128.ConvertToInt32(parts.AsVector128()).AsUInt32();
        return bytes[0] | bytes[1] << 8 | bytes[2] << 16 | bytes[3] << 24;
    }

    private static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}
