/*
 * Joins the parameters of the asked version and the version-independent reward rows into one
 * FuelOfferConfig; no name goes to the base class, so no log line tells of the finished record.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads when fuel is offered and what the offers give.</summary>
public sealed class FuelOfferConverter(ISheetSource sheets) : TableConverter<FuelOfferConfig>(sheets)
{
    private const string PARAMS_SHEET = "160992984";
    private const string REWARDS_SHEET = "1966459066";

    protected override async Task<FuelOfferConfig> Convert(int version)
    {
        var parameters = await Read(SheetConst.OFFERS_ID, PARAMS_SHEET);
        var rewards = await Read(SheetConst.OFFERS_ID, REWARDS_SHEET);
        // Unlike a list column, LINKED_PRODUCTS is taken here as plain text, so the whole cell
        // becomes one ProductId.
        return new FuelOfferConfig
        {
            Params = parameters.Parameters(new FuelOfferParamsConfig(), version),
            Rewards = rewards.Read(row => new FuelOfferRewardsConfig
            {
                ProductId = row.Text("LINKED_PRODUCTS"),
                FuelCount = row.Int("FUEL"),
                HardCount = row.Int("HARD"),
            }),
        };
    }
}
