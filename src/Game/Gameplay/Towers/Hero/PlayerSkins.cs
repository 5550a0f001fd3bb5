using System.Numerics;

namespace Zorvel.Gameplay.Towers;

/// <summary>Puts hats, suits and guns on the hero. They are drawn over him, each part about the joint of its namesake.</summary>
public sealed class PlayerSkins : Component
{
    /// <summary>By the name of the part that each shows.</summary>
    public required IReadOnlyDictionary<string, SpriteView> Parts { get; init; }

    /// <summary>Hangs beside the gun, at the same joint.</summary>
    public required Node Muzzle { get; init; }

    /// <summary>Carries what floats above him, and rises with a tall hat.</summary>
    public required Node Overhead { get; init; }

    public void SetSkin(Drawing piece)
    {
        foreach (var part in piece.Parts)
            Parts[part.Name].Sprite = part.Sprites[0].Sprite;
        if (piece.Find("hat") != null)
            Overhead.LocalPosition = new Vector2(0, -piece.Corner.Y * Screen.Unit);
        if (piece.Find("gun") is { } gun)
        {
            var drawn = (piece.Point("muzzle") - gun.Pivot) * new Vector2(Screen.Unit, -Screen.Unit);
            Muzzle.LocalPosition = Vector2.Transform(drawn, Matrix3x2.CreateRotation(Parts[gun.Name].Node.LocalRotation * Angles.ToRadians));
        }
    }
}
