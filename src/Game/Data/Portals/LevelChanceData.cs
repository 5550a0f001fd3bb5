namespace Zorvel.Data;

/// <summary>The rarity chances of one portal level.</summary>
public sealed class LevelChanceData
{
    public int Level;
    public List<RarityChanceData> Chances = [];
}
