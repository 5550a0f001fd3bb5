namespace Zorvel.Data;

/// <summary>Opens one avatar of the player's profile.</summary>
public sealed class AvatarReward : RewardBase
{
    public string AvatarId = "";
    public string avatarImage = "";
}
