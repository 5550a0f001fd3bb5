namespace Zorvel.Meta.Workshop;

/// <summary>One currency of a price, and how much of it the player has.</summary>
public readonly record struct LevelCost(long Held, int Needed)
{
    public bool IsLacking => Held < Needed;
}
