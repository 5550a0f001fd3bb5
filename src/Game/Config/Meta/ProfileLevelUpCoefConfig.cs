namespace Zorvel.Config;

/// <summary>The experience that each profile level takes; row n holds level n.</summary>
public sealed class ProfileLevelUpCoefConfig
{
    public List<ProfileLevelUpCoefData> Data = [];
}
