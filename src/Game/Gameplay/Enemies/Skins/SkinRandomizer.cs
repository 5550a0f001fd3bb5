namespace Zorvel.Gameplay.Enemies;

/// <summary>Dresses a look, so that no two of a kind need be alike.</summary>
public abstract class SkinRandomizer : Component
{
    /// <summary>Asks for no skin in particular, as does any number below 0.</summary>
    public const int AnySkin = -1;

    public int CurrentSkinIndex { get; protected set; }

    /// <summary>Take over sprites of the look once it is dressed.</summary>
    public List<SpriteSetter> SpriteSetters { get; } = [];

    /// <param name="levelIndex">The difficulty counted from 0; the skins of difficulties take turns.</param>
    /// <param name="skinIndex">A wanted skin, or <see cref="AnySkin"/>.</param>
    public abstract void SetRandomSkin(int levelIndex, int skinIndex);

    /// <summary>Dresses the look in skins that are not its own, as a boss does with those whom he brings.</summary>
    /// <param name="enemySkinsIndex">A wanted skin, or <see cref="AnySkin"/>.</param>
    public abstract void SetSkin(EnemyFullSkinConfig skinConfig, int enemySkinsIndex);

    public void SetOtherSprites() => SpriteSetters.ForEach(static setter => setter.SetSprites());

    /// <summary>False if the skin was made for another number of parts.</summary>
    protected static bool TryDress(IReadOnlyList<SpriteView> renderers, CharacterSkin skin)
    {
        if (skin.SkinSpritesByOrder.Count != renderers.Count)
            return false;
        for (var i = 0; i < renderers.Count; i++)
            renderers[i].Sprite = skin.SkinSpritesByOrder[i];
        return true;
    }
}

/// <summary>One set of clothes: what each part of a look shows.</summary>
public sealed record CharacterSkin(IReadOnlyList<Sprite> SkinSpritesByOrder)
{
    /// <summary>One for each group of particles.</summary>
    public IReadOnlyList<Sprite> SkinSpriteForParticlesByOrder { get; init; } = [];

    /// <summary>One for each coloured particle system.</summary>
    public IReadOnlyList<Color> SkinColorsForParticlesByOrder { get; init; } = [];
}
