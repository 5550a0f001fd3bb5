using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>When fuel is offered and what the offers give.</summary>
public sealed class FuelOfferConfig
{
    public List<FuelOfferRewardsConfig> Rewards = [];
    public FuelOfferParamsConfig Params = new();
}

/// <summary>How long a fuel offer stands and how long it then stays away.</summary>
public sealed class FuelOfferParamsConfig
{
    public float ActiveHours;
    public float CooldownHours;
}

/// <summary>What one fuel offer gives.</summary>
public sealed class FuelOfferRewardsConfig
{
    public string ProductId = "";
    public int FuelCount;
    public int HardCount;
}

/// <summary>Reads when fuel is offered and what the offers give.</summary>
public sealed class FuelOfferConverter(ISheetSource sheets) : TableConverter<FuelOfferConfig>(sheets)
{
    private const string PARAMS_SHEET = "160992984";
    private const string REWARDS_SHEET = "1966459066";

    protected override async Task<FuelOfferConfig> Convert(int version)
    {
        var parameters = await Read(SheetConst.OFFERS_ID, "fuel-offer-parameters.csv", PARAMS_SHEET);
        var rewards = await Read(SheetConst.OFFERS_ID, "fuel-offers.csv", REWARDS_SHEET);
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
