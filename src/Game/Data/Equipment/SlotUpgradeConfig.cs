namespace Zorvel.Data;

/// <summary>What raising an equipment slot costs; past the end of the lists prices rise by steps.</summary>
public sealed class SlotUpgradeConfig
{
    public int[] DustNeedToUpgradePerLevel = [];
    public int[] DesignsNeedToUpgradePerLevel = [];
    public int stepsBeforeUp;
    public int dustUpgradeStep;
    public int designsUpgradeStep;

    /// <summary>From this level to the next.</summary>
    public int GetDustNeedToUpgrade(int level) => Price(level, DustNeedToUpgradePerLevel, dustUpgradeStep);

    /// <inheritdoc cref="GetDustNeedToUpgrade"/>
    public int GetDesignsNeedToUpgrade(int level) => Price(level, DesignsNeedToUpgradePerLevel, designsUpgradeStep);

    private int Price(int level, int[] listed, int step)
    {
        if (level < 0 || listed.Length == 0)
            return 1;
        if (level >= 1 && level < listed.Length)
            return listed[level];
        var steps = stepsBeforeUp == 0 ? 0 : Math.Max(0, level - listed.Length + 1) / stepsBeforeUp;
        return listed[^1] + steps * step;
    }
}

/// <summary>What selling equipment pays, by rarity.</summary>
public sealed record SellStuffConfig(IReadOnlyList<SellStuffParameters> SellStuffParameters);

/// <summary>What selling a piece of equipment of one rarity pays; both ends are possible.</summary>
public readonly record struct SellStuffParameters(int DustMin, int DustMax, int DesignsMin, int DesignsMax);
