using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Desktop.Store;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Pauses;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Store;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Tests.Shop;

public sealed class StoreTests : IDisposable
{
    private readonly Customer _customer = new();

    private long Gems => Get<HardCurrencyService>().Amount;

    public void Dispose() => _customer.Dispose();

    [Theory]
    [InlineData(StoreAnswer.Silence)]
    [InlineData(StoreAnswer.Break)]
    public void A_store_that_fails_blocks_neither_the_screen_nor_the_next_purchase(StoreAnswer answer)
    {
        Assert.Equal(PurchaseStatus.Failed, _customer.Buy("gems_1", answer));

        Assert.False(_customer.IsBlocked);
        Assert.Equal(PurchaseStatus.Successful, _customer.Buy("gems_1"));
    }

    [Fact]
    public void The_dialog_stops_the_game_waits_as_long_as_the_player_likes_and_lets_nothing_else_be_bought()
    {
        var gems = Gems;
        var buying = _customer.BeginToBuy("gems_1", StoreAnswer.Ask);
        _customer.Game.Play(25);
        Assert.Equal((0, true), (TimeScaleService.GetCurrentSpeed, _customer.IsBlocked));
        Assert.Equal(PurchaseStatus.Unavailable, _customer.Buy("gems_2", StoreAnswer.Ask));

        var store = Get<StoreService>();
        Assert.Contains($"StoreCard asks {store.GetPriceString("gems_1")} for Gems x160", _customer.Game.Events);
        List<float> heard = [];
        Get<IPurchaseEvents>().OnPurchaseCompleted += heard.Add;
        _customer.Game.Tap("Pay");

        Assert.Equal(PurchaseStatus.Successful, _customer.Finish(buying));
        Assert.Equal((1, gems + 160), (TimeScaleService.GetCurrentSpeed, Gems));
        Assert.Equal([store.GetPriceFloat("gems_1")], heard);
        Assert.Equal(["iap_attempt", "iap_attempt", "iap_result", "purchase", "iap_result"], _customer.Game.Events
            .Where(line => line.StartsWith("Analytics iap_") && line.Contains("gems_") || line.StartsWith("Analytics purchase"))
            .Select(line => line.Split(' ')[1]));
    }

    [Fact]
    public void Late_payments_answer_no_other_request_and_are_shown_one_after_the_other()
    {
        var gems = Gems;
        _customer.Buy("gems_1", StoreAnswer.Pending);
        _customer.Buy("gems_1", StoreAnswer.Pending);
        var buying = _customer.BeginToBuy("gems_7", StoreAnswer.Silence);
        _customer.Game.Play(1);
        _customer.Store.PayPending();
        Assert.Equal(PurchaseStatus.Failed, _customer.Finish(buying));

        _customer.ComeHomeAgain();

        // Only the first is doubled.
        Assert.Equal(gems + 160 + 80, Gems);
        Assert.Equal(2, _customer.TakeRewards(8));
    }

    [Fact]
    public void Payments_that_outlive_the_save_come_on_top_of_what_a_new_player_has()
    {
        foreach (var product in new[] { "gems_1", "fuel_1" })
            _customer.Buy(product, StoreAnswer.Pending);
        _customer.Store.PayPending();
        _customer.Game.Play(0.1f);
        using var newcomer = new Customer(_customer.Disk.Where(static file => file.Key == Ledger.FileName).ToDictionary());

        var config = newcomer.Game.Get<IConfigService>();
        Assert.Equal(
            (config.ProfileConfig.HardCurrencyCount + 160, config.FuelConfig.StartFuelAmount + 30),
            (newcomer.Game.Get<HardCurrencyService>().Amount, newcomer.Game.Get<FuelCurrencyService>().Amount));
    }

    [Fact]
    public void Restored_offers_come_in_their_order_whatever_the_order_of_payment()
    {
        string[] order = ["evolution_pack_1_x1", "starter_pack", "game_boost", "daily_offer_1", "fuel_offer_1", "no_ads_tickets_1", "tickets_offer_1"];
        foreach (var product in order.Reverse())
            _customer.Buy(product, StoreAnswer.Pending);
        _customer.Store.PayPending();

        _customer.ComeHomeAgain();

        Assert.Equal(order, _customer.Game.Events.Where(line => line.StartsWith("Purchase granted")).Select(line => line.Split(' ')[^1]));
    }

    [Fact]
    public void Nothing_is_sold_without_a_network_nor_what_nobody_would_grant()
    {
        Assert.Equal(PurchaseStatus.Unavailable, _customer.Buy("fuel_pack"));
        _customer.Game.World.Network.IsOn = false;
        Assert.Equal(PurchaseStatus.NoConnection, _customer.Buy("gems_1"));
        _customer.Game.Play(1);

        Assert.True(Get<IPanelService>().IsPanelExist(PanelName.BadConnectionPanel));
        Assert.Empty(_customer.Store.Ledger.Entries);
    }

    [Fact]
    public void A_bundle_with_nothing_but_a_time_without_ads_is_revealed_and_can_be_claimed()
    {
        var showing = Get<IRewardsScreen>().Show(new() { NoAdsTimeSpan = TimeSpan.FromDays(2) }, chestType: null);
        _customer.Game.Play(2);
        Assert.Equal(1, _customer.Game.Panel<GameRewardViewsHolder>().NoAdsHolder!.Node.LocalScale.X, 0.01f);

        Assert.Equal(1, _customer.TakeRewards(1));
        Assert.True(showing.IsCompletedSuccessfully);
    }

    [Fact]
    public void Prices_and_benefits_come_from_the_store()
    {
        var (store, config) = (Get<StoreService>(), Get<IConfigService>());
        Assert.Equal(("$4.99", "N/A", 0.99f), (store.GetPriceString("gems_3"), store.GetPriceString("reward_gems"), store.GetPriceFloat("unknown")));
        Assert.Equal("$9.98", Get<ShopServiceHandler>().MultiplyPrice("gems_3", 2));
        Assert.Equal([(false, 0), (true, 16), (true, 25)], config.ShopProductsConfig.GetData(ShopType.BossKeyCurrency).Select(keys => (
            Get<OfferBenefitValueCalculator>().CalculateBenefitIfPossible(keys, config.ShopMetaConfig.GetMeta(keys.ProductId)!, out var value), value)));
    }

    [Fact]
    public void Free_takes_need_no_store_and_return_at_midnight_but_not_with_a_clock_set_back()
    {
        var (free, gift, gems, days) = (Get<FreeRewardedService>(), Get<IConfigService>().ShopProductsConfig.GetData("reward_gems")!, Gems, 0);
        free.OnNextDayStarted += () => days++;
        Assert.True(_customer.Finish(Get<ShopServiceHandler>().ProcessPurchase(gift, PurchaseConst.SHOP_WINDOW)));
        Assert.Equal((gems + gift.Count, 0), (Gems, _customer.Store.Ledger.Entries.Count));
        free.MarkFreeViewed(gift);
        for (var take = 0; take < gift.RewardCount; take++)
            free.MarkFreeRewardTaken(gift);

        _customer.Game.World.Clock.Shift(TimeSpan.FromDays(-1));
        Assert.Equal((false, false), (free.IsFreeFirstViewed(gift), free.HasFreeReward(gift)));
        _customer.Game.World.Clock.Shift(free.GetLeftTime(gift) + TimeSpan.FromSeconds(1));

        Assert.True(free.GetLeftTime(gift) < TimeSpan.Zero);
        Assert.Equal((true, gift.RewardCount, 1), (free.IsFreeFirstViewed(gift), free.GetAvailableAdsCount(gift), days));
    }

    [Fact]
    public void A_take_just_after_midnight_does_not_bring_those_of_yesterday_into_the_new_day()
    {
        var (free, gift) = (Get<FreeRewardedService>(), Get<IConfigService>().ShopProductsConfig.GetData("reward_gems")!);
        free.MarkFreeViewed(gift);
        free.MarkFreeRewardTaken(gift);
        _customer.Game.World.Clock.Shift(TimeSpan.FromDays(1));

        free.MarkFreeRewardTaken(gift);

        Assert.Equal((true, gift.RewardCount - 1), (free.IsFreeFirstViewed(gift), free.GetAvailableAdsCount(gift)));
        _customer.Game.World.Clock.Shift(TimeSpan.FromDays(1));

        free.MarkFreeViewed(gift);

        Assert.Equal((false, gift.RewardCount), (free.IsFreeFirstViewed(gift), free.GetAvailableAdsCount(gift)));
    }

    [Fact]
    public void The_ad_between_levels_is_rare_closes_at_once_and_can_be_bought_off()
    {
        Assert.False(ShowAd());
        _customer.Game.Play(600);
        Get<GeneralProgressService>().LevelShowNumber = 3;
        Assert.False(ShowAd());
        Get<GeneralProgressService>().LevelShowNumber = 4;
        Get<NoAdsBaseService>().Activate(1);
        Assert.False(ShowAd());
        _customer.Game.World.Clock.Shift(TimeSpan.FromHours(2));

        _customer.LeaveHome();
        _customer.Game.PlayUntil("AdCard shows");
        _customer.Game.Play(0.1f);
        Assert.Equal(0, TimeScaleService.GetCurrentSpeed);
        _customer.Game.Tap("Close");
        _customer.Game.Play(0.1f);

        Assert.Equal(1, TimeScaleService.GetCurrentSpeed);
        Assert.False(ShowAd());

        bool ShowAd() => Get<AdsService>().ShowInterstitial("ad_interstitial_afterLevel");
    }

    private T Get<T>() where T : class => _customer.Game.Get<T>();
}
