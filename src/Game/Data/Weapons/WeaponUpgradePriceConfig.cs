namespace Zorvel.Data;

/// <summary>What upgrading and evolving a weapon costs at one evolution level.</summary>
public struct WeaponUpgradePriceConfig
{
    public float StartPrice;
    public int EvolutionPrice;
    public float UpgradeCoef;
}
