using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>At which levels the shop's offers open and how its tabs look.</summary>
public sealed class ShopParam
{
    public int[] GameBoostAfterLevel = [];
    public int[] StarterPackAfterLevel = [];
    public int TabsType;

    /// <summary>Delivered, but nothing asks for it, so no table fills it.</summary>
    public int[] NoAdsAfterLevel { get; set; } = [];
}

/// <summary>Reads at which levels the shop's offers open.</summary>
public sealed class ShopParamConverter(ISheetSource sheets)
    : ParameterConverter<ShopParam>(sheets, "Shop param", SheetConst.SHOP_ID, "parameters.csv", "1539639780");
