/*
 * Picks a sheet of the shop document by version and hands it whole to a new ShopLayoutReader,
 * whose result becomes the Tabs of the record.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the layout of the shop window: tabs, their sections and the product cards in them.</summary>
public sealed class ShopMetaConverter(ISheetSource sheets) : TableConverter<ShopMetaConfig>(sheets, "Shop config")
{
    private const string DEVELOPMENT_SHEET_1 = "1143612820";
    private const string DEVELOPMENT_SHEET_2 = "166869932";
    private const string DEVELOPMENT_SHEET_3 = "845362322";
    private const string DEVELOPMENT_SHEET_4 = "1286085181";
    private const string DEVELOPMENT_SHEET_5 = "243377421";

    protected override async Task<ShopMetaConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.SHOP_ID, SheetOf(version));
        return new ShopMetaConfig { Tabs = new ShopLayoutReader().Read(sheet) };
    }

    /// <summary>
    /// Here the version chooses a sheet, not a value column. Version 1 and any number without a
    /// case get the first sheet, so a further layout needs its own case.
    /// </summary>
    private static string SheetOf(int version) => version switch
    {
        2 => DEVELOPMENT_SHEET_2,
        3 => DEVELOPMENT_SHEET_3,
        4 => DEVELOPMENT_SHEET_4,
        5 => DEVELOPMENT_SHEET_5,
        _ => DEVELOPMENT_SHEET_1,
    };
}
