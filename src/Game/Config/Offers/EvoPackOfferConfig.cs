/*
 * Loads the evolution pack offer from two sheets: one says when to offer it, the other lists the
 * packs. Convert reads both before it creates the config, so the object is complete from the
 * start.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>When the evolution pack is offered and what it holds.</summary>
public sealed class EvoPackOfferConfig : INeedsRows
{
    public EvoPackParam Param = new();
    public List<EvoPackOfferContainer> Rewards = [];

    /// <summary>
    /// Looks at the packs only; parameters left at zero do not make this false.
    /// </summary>
    bool INeedsRows.HasRows => Rewards.Count > 0;
}

/// <summary>When the evolution pack is offered.</summary>
public sealed class EvoPackParam
{
    public float OfferValidityPeriod;
    public int AttemptsCountToActivate;
    public int AttemptsToRepeatShow;
    /// <summary>
    /// Starts as an empty array, so code can loop over it before any sheet has filled it.
    /// </summary>
    public int[] PredictedLevelsToActivate = [];
    public float ShowNextDelay;
    public float AdditionalDelayAfterPurchase;
    public float TimingForBackStep;
    public int CountForBackStep;
    public float EnergyValueToActivate;
    public int StartAtLevel;
}

/// <summary>Reads when the evolution pack is offered and what it holds.</summary>
public sealed class EvoPackOfferConverter(ISheetSource sheets) : TableConverter<EvoPackOfferConfig>(sheets, "Evo pack offer config")
{
    private const string PARAMS_SHEET = "1063199472";
    private const string CONFIG_SHEET = "975986338";

    protected override async Task<EvoPackOfferConfig> Convert(int version)
    {
        // The version counts only for the parameters; the pack rows below use fixed column names.
        var parameters = (await Read(SheetConst.OFFERS_ID, "evolution-pack-parameters.csv", PARAMS_SHEET)).Parameters(new EvoPackParam(), version);
        var rewards = await Read(SheetConst.OFFERS_ID, "evolution-packs.csv", CONFIG_SHEET);
        // LINKED_PRODUCTS is read with Texts because one pack can name several products, while the
        // three rewards are single whole numbers.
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
