namespace Zorvel.Data;

/// <summary>Whether one stage reward of the current level is open and taken.</summary>
public sealed class StageRewardData
{
    public int Stage;
    public bool CanClaim;
    public bool IsClaimed;
}
