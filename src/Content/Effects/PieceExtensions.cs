namespace Zorvel.Content.Effects;

/// <summary>Small changes to a piece.</summary>
internal static class PieceExtensions
{
    public static ParticleSystem Tinted(this ParticleSystem piece, string color)
    {
        piece.Color = Color.Hex(color);
        return piece;
    }

    /// <summary>Lets what rises begin anywhere in a box.</summary>
    public static ParticleSystem Within(this ParticleSystem piece, float width, float height)
    {
        piece.Shape = EmissionShape.Box(width, height, direction: 90, angle: 25);
        return piece;
    }

    /// <summary>Ends one that would go on for ever.</summary>
    public static ParticleSystem For(this ParticleSystem piece, float seconds)
    {
        (piece.Loops, piece.Duration) = (false, seconds);
        return piece;
    }

    /// <summary>Leaves so many for each unit on the way of its node.</summary>
    public static ParticleSystem Trailing(this ParticleSystem piece, float ratePerUnit)
    {
        (piece.RatePerUnit, piece.StaysInWorld) = (ratePerUnit, true);
        return piece;
    }
}
