/*
 * Joins two sheets of the offers document into one EvoPackOfferConfig: the version picks the value
 * column of the parameters, and the rewards are read row by row, the same for each version.
 */
using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads when the evolution pack is offered and what it holds.</summary>
public sealed class EvoPackOfferConverter(ISheetSource sheets) : TableConverter<EvoPackOfferConfig>(sheets, "Evo pack offer config")
{
    private const string PARAMS_SHEET = "1063199472";
    private const string CONFIG_SHEET = "975986338";

    protected override async Task<EvoPackOfferConfig> Convert(int version)
    {
        var parameters = (await Read(SheetConst.OFFERS_ID, PARAMS_SHEET)).Parameters(new EvoPackParam(), version);
        var rewards = await Read(SheetConst.OFFERS_ID, CONFIG_SHEET);
        // LINKED_PRODUCTS holds a list: '[a, b]' gives the two pieces 'a' and 'b', and an empty
        // cell gives an empty array, not null.
        return new EvoPackOfferConfig
        {
            Param = parameters,
            Rewards = rewards.Read(row => new EvoPackOfferContainer
            {
                LinkedProducts = row.Texts("LINKED_PRODUCTS"),
                GearsReward = row.Int("GEARS"),
                DetailsReward = row.Int("DETAILS"),
                GemsReward = row.Int("GEMS"),
            }),
        };
    }
}
