/*
 * Builds one AdsTicketsOfferConfig from four sheets of the offers document: the version picks the
 * value column in the two parameter sheets, while the two reward sheets give one container per row
 * whatever the version.
 */
using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads the two offers that sell ads tickets.</summary>
public sealed class AdsTicketsConverter(ISheetSource sheets) : TableConverter<AdsTicketsOfferConfig>(sheets, "Ads tickets config")
{
    private const string NO_ADS_PARAMS_SHEET = "726928927";
    private const string NO_ADS_CONFIG_SHEET = "1780315155";
    private const string PARAMS_SHEET = "1729714725";
    private const string CONFIG_SHEET = "1256311444";

    /// <summary>
    /// The nested initializers set Rewards on objects that AdsTicketsOfferConfig must already have
    /// created; a null NoAdsConfig or TicketsConfig would fail here.
    /// </summary>
    protected override async Task<AdsTicketsOfferConfig> Convert(int version) => new()
    {
        NoAdsParam = (await Read(NO_ADS_PARAMS_SHEET)).Parameters(new TicketsOfferParam(), version),
        NoAdsConfig = { Rewards = (await Read(NO_ADS_CONFIG_SHEET)).Read(ReadNoAdsTickets) },
        TicketsParam = (await Read(PARAMS_SHEET)).Parameters(new TicketsOfferParam(), version),
        TicketsConfig = { Rewards = (await Read(CONFIG_SHEET)).Read(ReadTickets) },
    };

    private Task<Sheet> Read(string sheetId) => Read(SheetConst.OFFERS_ID, sheetId);

    private static NoAdsTicketsOfferContainer ReadNoAdsTickets(SheetRow row) => new()
    {
        LinkedProduct = row.Text("LINKED_PRODUCT"),
        TicketsReward = row.Int("TICKETS"),
    };

    /// <summary>
    /// An empty cell or a dash counts as 0 and '1 000' as 1000, but '5x' goes to Fatal, which
    /// throws by default.
    /// </summary>
    private static TicketsOfferContainer ReadTickets(SheetRow row) => new()
    {
        LinkedProduct = row.Text("LINKED_PRODUCT"),
        TicketsReward = row.Int("TICKETS"),
        GemsReward = row.Int("GEMS"),
        KeysReward = row.Int("KEYS"),
        GearsReward = row.Int("GEARS"),
        FuelReward = row.Int("FUEL"),
    };
}
