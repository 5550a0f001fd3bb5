namespace Zorvel.Data;

/// <summary>The portal level and the rolls that lead to the next.</summary>
public sealed class LootBoxData
{
    public int Level;
    public LootBoxProgress Progress;
    public bool isGivenFirstGreenItem;
}
