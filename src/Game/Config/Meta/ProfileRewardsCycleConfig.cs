namespace Zorvel.Config;

/// <summary>The reward packs that profile levels give in turn.</summary>
public sealed class ProfileRewardsCycleConfig
{
    public List<ProfileRewardsCycleData> Data = [];
}
