using Newtonsoft.Json;
using Zorvel.Data;
using Zorvel.Framework.Vexo;

namespace Zorvel.Progress;

/// <summary>The saved purchases and offers.</summary>
public interface IShopProgress : IPersistent
{
    ShopModel Model { get; }
    bool IsStarterPackShowed(int level);
    void SetStarterPackShowed(int level);
}

/// <summary>What was bought, and where every offer stands.</summary>
public sealed class ShopModel : IModelProgress
{
    public bool IsMigration;
    [JsonProperty("DailyOffer")] public DailyOfferData DailyOfferData = new();
    [JsonProperty("GameBoostData")] public GameBoostOfferData GameBoostOfferData = new();
    [JsonProperty("freeGemsDataList")] public FreeRewardedData FreeRewardedData = new();
    public NoAdsPremiumData NoAdsPremiumData = new();
    public NoAdsBaseData NoAdsBaseData = new();
    [JsonProperty("freeRollDataList")] public FreeRollDataList FreeRollData = new();
    [JsonProperty("firstPurchaseDataList")] public FirstPurchaseDataList FirstPurchaseData = new();
    public StarterPackData StarterPackData = new();
    public GreatPortalRollData GreatPortalRollData = new();
    public LootBoxData LootBoxData = new();
    [JsonProperty("EvolutionPackData")] public EvoPackData EvoPackData = new();
    public FuelOfferData FuelOfferData = new();
    [JsonProperty("NoADSTicketsOfferData")] public NoAdsTicketsOfferData NoAdsTicketsOfferData = new();
    public TicketsOfferData TicketsOfferData = new();
    public bool IsStarterPackOfferWasShown;
    public bool IsNoAdsOfferWasShown;
    public bool IsNoAdsTicketsOfferWasShown;
    public bool IsNoAdsOfferWasShownAfterInterstitial;
    public List<int> StarterPackShowed = [];
    public List<int> NoAdsOfferWasShownAfterStage = [];
    public decimal PurchasesTotalAmount;

    /// <summary>The store's ids of the payments whose goods this save holds.</summary>
    public List<string> GrantedTransactions = [];

    /// <summary>The letters whose gifts this save holds. None stands for a save of earlier versions, which did not count them.</summary>
    public List<string>? GrantedLetters;

    /// <summary>Where earlier versions kept the letters that had paid, until the server listed them as claimed.</summary>
    public List<string> PaidLetters = [];

    /// <summary>The section of a player who has bought nothing stays as older versions know it.</summary>
    public bool ShouldSerializeGrantedTransactions() => GrantedTransactions.Count > 0;

    public bool ShouldSerializeGrantedLetters() => GrantedLetters != null;

    public bool ShouldSerializePaidLetters() => PaidLetters.Count > 0;
}

public sealed class ShopProgress(World world) : ProgressSection<ShopModel>(ProgressType.Shop), IShopProgress
{
    public bool IsStarterPackShowed(int level) => Model.StarterPackShowed.Contains(level);

    public void SetStarterPackShowed(int level)
    {
        if (IsStarterPackShowed(level))
            return;
        Model.StarterPackShowed.Add(level);
        Save();
    }

    protected override void AfterSet(bool notify)
    {
        if (Model.NoAdsPremiumData.IsBought && world.Clock.Now <= Model.NoAdsPremiumData.ExpireDate && !VexoKit.isPremium)
            VexoKit.enablePremium();
        base.AfterSet(notify);
    }
}
