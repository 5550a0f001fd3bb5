namespace Zorvel.Gameplay.Enemies;

/// <summary>Restyles particles.</summary>
public static class ParticleSprites
{
    /// <summary>Makes a sprite the first picture of all these systems.</summary>
    public static void SetSprite(this IEnumerable<ParticleSystem> particles, Sprite sprite)
    {
        foreach (var system in particles)
        {
            if (system.Sprites is not [var first, ..] || first != sprite)
                system.Sprites = [sprite, .. system.Sprites.Skip(1)];
        }
    }
}
