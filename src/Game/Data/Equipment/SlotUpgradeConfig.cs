namespace Zorvel.Data;

/// <summary>What raising an equipment slot costs; past the end of the lists prices rise by steps.</summary>
public sealed class SlotUpgradeConfig
{
    public int[] DustNeedToUpgradePerLevel = [];
    public int[] DesignsNeedToUpgradePerLevel = [];
    public int stepsBeforeUp;
    public int dustUpgradeStep;
    public int designsUpgradeStep;
}
