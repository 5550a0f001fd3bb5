/*
 * Makes one price entry per block level from a single sheet.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the prices of new blocks.</summary>
public sealed class PriceBlocksConverter(ISheetSource sheets) : TableConverter<PriceBlocksConfig>(sheets, "Price blocks config")
{
    private const string DEVELOPMENT_SHEET = "1375169526";

    /// <summary>
    /// Versions share the "LEVEL" column and differ in the price: version 2 reads "PRICE_2", so
    /// each version needs its own column.
    /// </summary>
    protected override async Task<PriceBlocksConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        return new PriceBlocksConfig
        {
            Data = sheet.Read(row => new PriceBlockData
            {
                Level = row.Int("LEVEL"),
                Price = row.Int($"PRICE_{version}"),
            }),
        };
    }
}
