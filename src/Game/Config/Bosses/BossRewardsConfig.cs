namespace Zorvel.Config;

/// <summary>The rewards of the boss mode.</summary>
public sealed class BossRewardsConfig
{
    public List<BossConfig> CoreConfig = [];
    public BossTutorialWeaponDetailConfig TutorialConfig = new();
}
