using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Desktop.Store;
using Zorvel.Progress;
using Zorvel.Services.Ads;
using Zorvel.Shop.Store;

namespace Zorvel.Content.Tests.Shop;

/// <summary>Every kind on sale arrives exactly once for each payment, and never without one.</summary>
public sealed class PurchaseTests
{
    /// <summary>A product of each kind, and a number that grows when it is granted.</summary>
    private static readonly Dictionary<string, Func<PlayedGame, long>> Kinds = new()
    {
        ["gems_2"] = Held(CurrencyType.HardCurrency),
        ["boss_keys_1"] = Held(CurrencyType.BossKey),

        ["game_boost"] = game => game.Get<IShopProgress>().Model.GameBoostOfferData.CurrentBoostStep,

        ["fuel_1"] = Held(CurrencyType.Fuel),
        ["fuel_offer_2"] = Held(CurrencyType.Fuel),

        ["ads_tickets_1"] = Held(CurrencyType.AdsTickets),
        ["no_ads_tickets_1"] = Held(CurrencyType.AdsTickets),
        ["tickets_offer_2"] = Held(CurrencyType.AdsTickets),
        ["starter_pack"] = Held(CurrencyType.Dust),
        ["daily_offer_2"] = Held(CurrencyType.Gears),

        ["evolution_pack_2_x1"] = Held(CurrencyType.Gears),

        ["no_ads_base"] = DaysLeft<NoAdsBaseService>,

        ["no_ads_premium"] = DaysLeft<NoAdsPremiumService>,

        ["no_ads_delta"] = DaysLeft<NoAdsPremiumService>,
    };

    public static TheoryData<string> Products => [.. Kinds.Keys];

    [Theory]
    [MemberData(nameof(Products))]
    public void It_arrives_once_however_the_purchase_goes(string product)
    {
        using var customer = new Customer();
        var before = Kinds[product](customer.Game);
        Assert.Equal(PurchaseStatus.Cancelled, customer.Buy(product, StoreAnswer.No));
        Assert.Equal(PurchaseStatus.Failed, customer.Buy(product, StoreAnswer.Decline));
        var unpaid = customer.Disk;
        Assert.Equal((before, 0), (Kinds[product](customer.Game), customer.Spent));

        var buying = customer.BeginToBuy(product, StoreAnswer.Yes);
        var moments = DisksUntilClosed(customer);
        Assert.Equal(PurchaseStatus.Successful, customer.Finish(buying));
        var once = Kinds[product](customer.Game);
        Assert.True(once > before);
        AssertGrantedOnce(customer);

        // Paid and not granted; granted and not closed.
        Assert.Equal(2, moments.Count);
        foreach (var disk in moments)
        {
            using var survivor = new Customer(disk);
            AssertGrantedOnce(survivor);
        }

        using var slowPayer = new Customer(unpaid);
        Assert.Equal(PurchaseStatus.Failed, slowPayer.Buy(product, StoreAnswer.Pending));
        Assert.Equal(before, Kinds[product](slowPayer.Game));
        slowPayer.Store.PayPending();
        slowPayer.ComeHomeAgain();
        AssertGrantedOnce(slowPayer);

        void AssertGrantedOnce(Customer who)
        {
            var price = who.Game.Get<StoreService>().GetProduct(product)!.Price;
            Assert.Equal((once, price), (Kinds[product](who.Game), who.Spent));
            Assert.Equal(Ledger.State.Closed, who.Store.Ledger.Entries.Single().State);
        }
    }

    [Fact]
    public void Every_kind_that_can_be_bought_has_its_row()
    {
        using var customer = new Customer();
        var catalogue = customer.Game.Get<IConfigService>().ShopProductsConfig;
        var onSale = catalogue.Products.Where(product => !product.IsReward() && customer.Game.Get<PurchaseDelivery>().CanDeliver(product));

        Assert.Empty(onSale.Select(product => product.Type).Except(Kinds.Keys.Select(id => catalogue.GetData(id)!.Type)));
    }

    [Fact]
    public void Whatever_lies_in_the_shop_can_be_delivered()
    {
        using var customer = new Customer();
        var config = customer.Game.Get<IConfigService>();
        var cards = config.ShopMetaConfig.Meta().Select(row => config.ShopProductsConfig.GetData(row.ProductId)).OfType<ShopData>();

        Assert.Empty(cards.Where(product => !customer.Game.Get<PurchaseDelivery>().CanDeliver(product)).Select(product => product.ProductId));
    }

    /// <summary>The disk after each frame in which the payment stands open in the ledger: once without its id in the save, once with.</summary>
    private static List<IReadOnlyDictionary<string, byte[]>> DisksUntilClosed(Customer customer)
    {
        List<IReadOnlyDictionary<string, byte[]>> disks = [];
        for (var frame = 0; frame < 120 && customer.Store.Ledger.Entries is not [{ State: Ledger.State.Closed }]; frame++)
        {
            if (customer.Store.Ledger.Entries.Count > 0)
                disks.Add(customer.Disk);
            customer.Game.World.Frame();
        }
        var id = System.Text.Encoding.UTF8.GetBytes(customer.Store.Ledger.Entries.Single().Transaction);
        return [.. disks.DistinctBy(disk => disk["save.json"].AsSpan().IndexOf(id) >= 0)];
    }

    private static Func<PlayedGame, long> Held(CurrencyType currency) => game => game.Get<ICurrencyProgress>().GetAmount(currency, GameMode.Classic);

    private static long DaysLeft<T>(PlayedGame game) where T : NoAdsState =>
        game.Get<T>().IsActive() ? (long)Math.Round(game.Get<T>().GetLeftTime().TotalDays) : 0;
}
