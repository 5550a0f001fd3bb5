namespace Zorvel.Config;

/// <summary>The experience that each source gives.</summary>
public sealed class ProfileLevelExpConfig
{
    public List<ProfileLevelExpData> Data = [];
}
