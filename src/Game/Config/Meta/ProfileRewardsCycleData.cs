namespace Zorvel.Config;

/// <summary>What one reward pack of the profile levels holds.</summary>
public sealed class ProfileRewardsCycleData
{
    public int PackNumber;
    public bool ContainsDust;
    public bool ContainsDraft;
    public bool ContainsKeys;
    public bool ContainsGems;
}
