namespace Zorvel.Data;

/// <summary>How the effect of hero equipment grows with rarity and level.</summary>
public sealed class WeaponRarityEffectParamConfig
{
    public List<WeaponRarityEffectContainer> Data = [];

    public WeaponRarityEffectContainer? ResolveContainerData(PlayerStuffType stuffType) =>
        Data.Find(container => container.StuffType == stuffType);

    public int GetContainerIndex(PlayerStuffType stuffType, int showLevel) => Container(stuffType).CoefIndex(showLevel);

    public ChangeCoefContainer ResolveCoefData(PlayerStuffType stuffType, int showLevel)
    {
        var container = Container(stuffType);
        return container.ChangeCoefContainers[container.CoefIndex(showLevel)];
    }

    /// <summary>What a piece of equipment adds to the hero; levels count from 0.</summary>
    public long GetEffect(PlayerStuffType stuffType, int rarityIndex, int level) =>
        Container(stuffType).Effect(rarityIndex, level);

    private WeaponRarityEffectContainer Container(PlayerStuffType stuffType) =>
        ResolveContainerData(stuffType)
        ?? throw new KeyNotFoundException($"No rarity effect is configured for {stuffType} equipment.");
}
