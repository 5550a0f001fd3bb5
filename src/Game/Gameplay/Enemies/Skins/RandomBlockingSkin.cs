using Zorvel.Framework.Logging;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Dresses the lower part, the body and the head of a look each by its own chance.</summary>
public sealed class RandomBlockingSkin : SkinRandomizer
{
    /// <summary>One for each difficulty.</summary>
    public required IReadOnlyList<EnemyBlockingSkinConfig> EnemyBlockingSkinConfigs { get; init; }

    public IReadOnlyList<SpriteView> BottomSpriteRenderers { get; init; } = [];
    public IReadOnlyList<SpriteView> BodySpriteRenderers { get; init; } = [];
    public IReadOnlyList<SpriteView> HeadSpriteRenderers { get; init; } = [];

    public override void SetRandomSkin(int levelIndex, int skinIndex)
    {
        CurrentSkinIndex = skinIndex;
        var config = EnemyBlockingSkinConfigs[levelIndex % EnemyBlockingSkinConfigs.Count];
        Dress(BottomSpriteRenderers, config.EnemyBottomSkins);
        Dress(BodySpriteRenderers, config.EnemyBodySkins);
        Dress(HeadSpriteRenderers, config.EnemyHeadSkins);
        SetOtherSprites();
    }

    public override void SetSkin(EnemyFullSkinConfig skinConfig, int enemySkinsIndex) => Log.Gameplay.Error("Set skin impossible!");

    /// <summary>These draws don't belong to the battle's repeatable row.</summary>
    private void Dress(IReadOnlyList<SpriteView> renderers, IReadOnlyList<CharacterSkin> skins)
    {
        if (renderers.Count > 0 && !TryDress(renderers, World.LooksRandom.Pick(skins)))
            Log.Gameplay.Error($"{Node.Name} can't load data from EnemyBlockingSkinConfig!");
    }
}

/// <summary>Skins for the lower part, the body and the head, in any combination.</summary>
public sealed record EnemyBlockingSkinConfig
{
    public IReadOnlyList<CharacterSkin> EnemyBottomSkins { get; init; } = [];
    public IReadOnlyList<CharacterSkin> EnemyBodySkins { get; init; } = [];
    public IReadOnlyList<CharacterSkin> EnemyHeadSkins { get; init; } = [];
}
