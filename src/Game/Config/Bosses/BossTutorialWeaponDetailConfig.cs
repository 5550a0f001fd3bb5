namespace Zorvel.Config;

/// <summary>The weapon details given with the first boss.</summary>
public sealed class BossTutorialWeaponDetailConfig
{
    public int evoTypeCount;
    public int randomTypeCount;
}
