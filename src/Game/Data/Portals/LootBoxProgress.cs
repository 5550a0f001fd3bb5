namespace Zorvel.Data;

/// <summary>Rolls made and rolls needed for one portal level.</summary>
public struct LootBoxProgress
{
    public int MaxValue;
    public int CurrentValue;
}
