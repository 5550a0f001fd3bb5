namespace Zorvel.Config;

/// <summary>At which levels the shop's offers open and how its tabs look.</summary>
public sealed class ShopParam
{
    public int[] NoAdsAfterLevel = [];
    public int[] GameBoostAfterLevel = [];
    public int[] StarterPackAfterLevel = [];
    public int TabsType;
}
