namespace Zorvel.Config.Tables;

/// <summary>Reads at which levels the shop's offers open.</summary>
public sealed class ShopParamConverter(ISheetSource sheets) : TableConverter<ShopParam>(sheets, "Shop param")
{
    private const string DEVELOPMENT_SHEET = "1539639780";

    protected override async Task<ShopParam> Convert(int version) =>
        (await Read(SheetConst.SHOP_ID, DEVELOPMENT_SHEET)).Parameters(new ShopParam(), version);
}
