namespace Zorvel.Config.Tables;

/// <summary>Reads at which levels the shop's offers open.</summary>
public sealed class ShopParamConverter(ISheetSource sheets) : TableConverter<ShopParam>(sheets)
{
    private const string DEVELOPMENT_SHEET = "1539639780";

    protected override async Task<ShopParam> Convert(int version)
    {
        var sheet = await Read(SheetConst.SHOP_ID, DEVELOPMENT_SHEET);
        var config = sheet.Parameters(new ShopParam(), version);
        Report("Shop param", version);
        return config;
    }
}
