/*
 * Answers questions of price and health per block level from rows in memory, through one shared
 * lookup.
 */
namespace Zorvel.Config;

/// <summary>Price and health of every block level.</summary>
public sealed class UpgradeBlocksConfig
{
    public List<UpgradeBlockData> Data = [];

    public int GetPrice(int level) => Row(level).Price;

    public float GetHP(int level) => Row(level).HP;

    public float GetHPCoef(int level) => Row(level).HpCoef;

    public float GetHPUpgradeCoef(int level) => Row(level).HpUpgradeCoef;

    /// <summary>
    /// Without an exact match the first row answers; an empty list throws.
    /// </summary>
    private UpgradeBlockData Row(int level) => Data.Find(row => row.Level == level) ?? Data[0];
}
