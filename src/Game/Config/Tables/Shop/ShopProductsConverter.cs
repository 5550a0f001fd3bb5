/*
 * Turns each row of one shop sheet into a ShopData, in sheet order and without regard to the
 * version.
 */
using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads everything the shop sells or gives for ads.</summary>
public sealed class ShopProductsConverter(ISheetSource sheets) : TableConverter<ShopProductsConfig>(sheets, "Shop config")
{
    private const string DEVELOPMENT_SHEET = "481088676";

    protected override async Task<ShopProductsConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.SHOP_ID, DEVELOPMENT_SHEET);
        // TYPE and TAG go through the word tables of ShopUtils, so 'Currency.Hard' gives
        // GemsCurrency. An empty cell gives None quietly; an unknown word also gives None but is
        // reported as tolerable.
        return new ShopProductsConfig
        {
            Products = sheet.Read(row => new ShopData
            {
                ProductId = row.Text("PRODUCT_ID"),
                Price = row.Float("PRICE"),
                Type = row.Word("TYPE", ShopUtils.Types, ShopType.None),
                Count = row.Int("COUNT"),
                Period = row.Int("PERIOD"),
                Tag = row.Word("TAG", ShopUtils.Tags, ShopTag.None),
                RewardCount = row.Int("REWARD_COUNT"),
            }),
        };
    }
}
