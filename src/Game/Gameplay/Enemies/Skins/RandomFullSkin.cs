/*
 * Spreads one skin's sprites and colours by index over renderers and particles. SetRandomSkin
 * takes it from the look's own configs, records its index and then runs the sprite setters;
 * SetSkin takes it from a given config and does neither. A list whose length differs from its
 * targets is skipped whole.
 */
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Logging;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Dresses a look from head to foot in one of its skins.</summary>
public sealed class RandomFullSkin : SkinRandomizer
{
    /// <summary>One for each difficulty.</summary>
    public required IReadOnlyList<EnemyFullSkinConfig> EnemySkinConfigs { get; init; }

    public required IReadOnlyList<SpriteView> SpriteRenderers { get; init; }

    public IReadOnlyList<ParticleSystem> ParticlesToColor { get; init; } = [];

    public IReadOnlyList<IReadOnlyList<ParticleSystem>> ParticlesToSetSpriteSheet { get; init; } = [];

    public override void SetRandomSkin(int levelIndex, int skinIndex)
    {
        // With 3 configs, level index 4 takes config 1.
        var skins = EnemySkinConfigs[levelIndex % EnemySkinConfigs.Count].EnemySkins;
        // An index outside the list leads to a draw, not to the nearest skin as in SetSkin.
        CurrentSkinIndex = skinIndex >= 0 && skinIndex < skins.Count ? skinIndex : RandomExtensions.GetRandom(0, skins.Count - 1);
        var skin = skins[CurrentSkinIndex];
        if (!TryDress(SpriteRenderers, skin))
            Log.Gameplay.Error($"{Node.Name} can't load data from EnemySkinConfig!");
        Paint(skin);
        if (skin.SkinSpriteForParticlesByOrder.Count == ParticlesToSetSpriteSheet.Count)
        {
            for (var i = 0; i < ParticlesToSetSpriteSheet.Count; i++)
                ParticlesToSetSpriteSheet[i].SetSprite(skin.SkinSpriteForParticlesByOrder[i]);
        }
        // Comes last because the setters copy what the renderers show by now.
        SetOtherSprites();
    }

    public override void SetSkin(EnemyFullSkinConfig skinConfig, int enemySkinsIndex)
    {
        var skins = skinConfig.EnemySkins;
        // With 3 skins, index 5 gives skin 2, and a negative one draws.
        var skin = enemySkinsIndex < 0 ? World.LooksRandom.Pick(skins) : skins[Math.Min(enemySkinsIndex, skins.Count - 1)];
        TryDress(SpriteRenderers, skin);
        Paint(skin);
    }

    private void Paint(CharacterSkin skin)
    {
        if (skin.SkinColorsForParticlesByOrder.Count != ParticlesToColor.Count)
            return;
        for (var i = 0; i < ParticlesToColor.Count; i++)
            ParticlesToColor[i].Color = skin.SkinColorsForParticlesByOrder[i];
    }
}

/// <summary>Skins that dress a whole look at once.</summary>
public sealed record EnemyFullSkinConfig(params IReadOnlyList<CharacterSkin> EnemySkins);
