/*
 * Loads two ticket offers, each made of a parameter sheet and a reward sheet. Convert reads the
 * four sheets one after another; the parameters depend on the version, while the reward columns
 * have fixed names.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The two offers that sell ads tickets.</summary>
public sealed class AdsTicketsOfferConfig
{
    public NoAdsTicketsOfferConfig NoAdsConfig = new();
    public TicketsOfferParam NoAdsParam = new();
    public TicketsOfferConfig TicketsConfig = new();
    public TicketsOfferParam TicketsParam = new();
}

/// <summary>What the steps of the no-ads tickets offer give.</summary>
public sealed class NoAdsTicketsOfferConfig
{
    public List<NoAdsTicketsOfferContainer> Rewards = [];
}

/// <summary>What the steps of the tickets offer give.</summary>
public sealed class TicketsOfferConfig
{
    public List<TicketsOfferContainer> Rewards = [];
}

/// <summary>When an offer of tickets is shown.</summary>
public sealed class TicketsOfferParam
{
    /// <summary>
    /// One type serves both offers, but each offer gets its own instance filled from its own sheet.
    /// </summary>
    public float OfferValidityPeriod;
    public int ViewedAdsToShowPopup;
    public float PeriodForViewedAds;
    public int[] PopUpCooldowns = [];
    public int PopUpShowCountToDowngrade;
}

/// <summary>Reads the two offers that sell ads tickets.</summary>
public sealed class AdsTicketsConverter(ISheetSource sheets) : TableConverter<AdsTicketsOfferConfig>(sheets, "Ads tickets config")
{
    /// <summary>
    /// Each id goes with one file name in Convert, so the two must be changed as a pair.
    /// </summary>
    private const string NO_ADS_PARAMS_SHEET = "726928927";
    private const string NO_ADS_CONFIG_SHEET = "1780315155";
    private const string PARAMS_SHEET = "1729714725";
    private const string CONFIG_SHEET = "1256311444";

    /// <summary>
    /// The braces after NoAdsConfig and TicketsConfig set Rewards on the objects that the field
    /// initializers made. Without those initializers the assignment would hit null. The two
    /// parameter objects are new ones that replace the initial ones.
    /// </summary>
    protected override async Task<AdsTicketsOfferConfig> Convert(int version) => new()
    {
        NoAdsParam = (await Read("no-ads-tickets-parameters.csv", NO_ADS_PARAMS_SHEET)).Parameters(new TicketsOfferParam(), version),
        NoAdsConfig = { Rewards = (await Read("no-ads-tickets.csv", NO_ADS_CONFIG_SHEET)).Read(ReadNoAdsTickets) },
        TicketsParam = (await Read("tickets-parameters.csv", PARAMS_SHEET)).Parameters(new TicketsOfferParam(), version),
        TicketsConfig = { Rewards = (await Read("tickets.csv", CONFIG_SHEET)).Read(ReadTickets) },
    };

    /// <summary>
    /// Adds the offers document to the call, so two arguments land here and three go to the
    /// inherited Read.
    /// </summary>
    private Task<Sheet> Read(string file, string sheetId) => Read(SheetConst.OFFERS_ID, file, sheetId);

    /// <summary>
    /// Steps of this offer give tickets only, so no other reward column is read.
    /// </summary>
    private static NoAdsTicketsOfferContainer ReadNoAdsTickets(SheetRow row) => new()
    {
        LinkedProduct = row.Text("LINKED_PRODUCT"),
        TicketsReward = row.Int("TICKETS"),
    };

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
