namespace Zorvel.Gameplay.Enemies;

/// <summary>One set of clothes: what each part of a look shows.</summary>
public sealed record CharacterSkin(IReadOnlyList<Sprite> SkinSpritesByOrder)
{
    /// <summary>One for each group of particles.</summary>
    public IReadOnlyList<Sprite> SkinSpriteForParticlesByOrder { get; init; } = [];

    /// <summary>One for each coloured particle system.</summary>
    public IReadOnlyList<Color> SkinColorsForParticlesByOrder { get; init; } = [];
}
