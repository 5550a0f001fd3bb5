namespace Zorvel.Data;

/// <summary>How the effect of hero equipment grows with rarity and level.</summary>
public sealed class WeaponRarityEffectParamConfig
{
    public List<WeaponRarityEffectContainer> Data = [];

    /// <summary>What a piece of equipment adds to the hero; levels count from 0.</summary>
    public long GetEffect(PlayerStuffType stuffType, int rarityIndex, int level) =>
        Container(stuffType).Effect(rarityIndex, level);

    private WeaponRarityEffectContainer Container(PlayerStuffType stuffType) =>
        Data.Find(container => container.StuffType == stuffType)
        ?? throw new KeyNotFoundException($"No rarity effect is configured for {stuffType} equipment.");
}
