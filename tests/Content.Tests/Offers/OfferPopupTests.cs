using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Tests.Shop;
using Zorvel.Data;
using Zorvel.Desktop.Store;
using Zorvel.Meta.Profile;
using Zorvel.Modes;
using Zorvel.Offers;
using Zorvel.Offers.Boost;
using Zorvel.Offers.EvolutionPack;
using Zorvel.Offers.Fuel;
using Zorvel.Offers.StarterPack;
using Zorvel.Offers.Tickets;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Window;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Tests.Offers;

/// <summary>What holds for the popups of all offers.</summary>
public sealed class OfferPopupTests : IDisposable
{
    private readonly Customer _customer = new();

    private PlayedGame Game => _customer.Game;

    public void Dispose() => _customer.Dispose();

    /// <summary>Analytics writes 2 for "forced open", and the offers do not agree on what that is.</summary>
    [Theory]
    [InlineData(PopupStep.EvolutionPack, "evolution_pack_popup", 1, 2, true)]
    [InlineData(PopupStep.StarterPack, "starter_pack_popup", 1, 2, true)]
    [InlineData(PopupStep.NoAdsTickets, "no_ads_tickets_offer_popup", 2, 1, false)]
    [InlineData(PopupStep.Tickets, "tickets_offer_popup", 2, 1, false)]
    [InlineData(PopupStep.Fuel, "fuel_offers_kit", 2, 1, false)]
    [InlineData(PopupStep.GameBoost, "game_boost_popup", 2, 1, true)]
    public void Each_tells_analytics_in_its_own_way_who_has_opened_it(PopupStep offer, string placement, int byItself, int byPlayer, bool tellsOfShowing)
    {
        var open = MakeDue(offer);
        string[] told = tellsOfShowing ? ["iap_offer", "iap_attempt", "iap_result"] : ["iap_attempt", "iap_result"];

        Assert.Equal(told.Select(name => $"{name} {byItself}"), Told(() => Game.Get<PopupChain>().Run(CancellationToken.None), StoreAnswer.No));
        Assert.True(_customer.Refuse());
        Assert.Equal(told.Select(name => $"{name} {byPlayer}"), Told(open, StoreAnswer.Yes));
        Assert.Contains(placement, Game.Events.Last(static line => line.StartsWith("Analytics purchase")));
    }

    [Theory]
    [InlineData(PopupStep.EvolutionPack)]
    [InlineData(PopupStep.StarterPack)]
    [InlineData(PopupStep.NoAdsTickets)]
    public void Who_taps_the_rewards_away_in_a_hurry_does_not_buy_again(PopupStep offer)
    {
        MakeDue(offer)();
        Game.Play(0.5f);
        var hand = Game.Hand;
        _customer.Store.Answer = StoreAnswer.Yes;
        var known = Game.Events.Count;

        for (var frame = 0; _customer.Popup() != null; frame++)
        {
            Assert.True(frame < 900, "The popup stays.");
            Game.World.Frame();
            if (Array.Find(["Buy", "Claim"], hand.CanTap) is { } button)
                hand.Tap(button);
        }

        Assert.Single(Game.Events[known..], static line => line.StartsWith("Analytics iap_attempt"));
    }

    /// <summary>The home screen can be used while the coins of the last attempt still fly; its chest comes after them.</summary>
    [Fact]
    public void A_chest_waits_for_the_rewards_of_a_purchase()
    {
        MakeDue(PopupStep.NoAdsTickets)();
        _customer.Store.Answer = StoreAnswer.Yes;
        _customer.Tap("Buy");

        var chest = Game.Get<LevelWonService>().StageChestFlow(new() { CurrencyRewards = [new() { CurrencyType = CurrencyType.Dust, Count = 5 }] });

        Assert.Equal((2, true, null), (_customer.TakeRewards(10), chest.IsCompletedSuccessfully, _customer.Popup()));
    }

    [Fact]
    public void The_sound_is_muffled_behind_a_popup_that_follows_another()
    {
        MakeDue(PopupStep.GameBoost);
        _customer.Allow(PopupStep.NoAdsTickets, PopupStep.StarterPack, PopupStep.GameBoost);
        List<float> cutoffs = [];
        Game.Get<PopupChain>().Run(CancellationToken.None);

        do
        {
            Game.Play(1);
            cutoffs.Add(Game.World.Audio.Mixer["MainGroupLowpass"]);
        }
        while (_customer.Refuse());

        Assert.Equal([2000, 2000, 2000, 22000], cutoffs);
    }

    [Fact]
    public void The_evolution_pack_names_the_third_evolution_to_a_player_who_has_two()
    {
        MakeDue(PopupStep.EvolutionPack)();

        Assert.EndsWith(" 3", Game.Panel<EvoPackOfferPanel>().Contents.Level.Text);
    }

    [Fact]
    public void The_fuel_offer_brings_no_experience_in_the_shop()
    {
        var model = Game.Get<IShopProgress>().Model;
        model.FuelOfferData.offersKitWasShown = true;
        var gains = 0;
        Game.Get<ProfileService>().OnExpAdded += () => gains++;
        _customer.Tap("Tab Shop");
        _customer.Tap("Page fuel");
        _customer.Store.Answer = StoreAnswer.Yes;

        Game.Panel<FuelDailyOfferView>().Controls.BuyButton.Click();
        _customer.TakeRewards(8);

        Assert.Equal((true, 0), (model.FuelOfferData.wasOfferShowSuccessful, gains));
    }

    [Fact]
    public void An_offer_whose_contents_a_damaged_save_has_lost_stays_away()
    {
        MakeDue(PopupStep.EvolutionPack);
        var model = Game.Get<IShopProgress>().Model;
        model.EvoPackData.currentOfferContainer = null;
        model.NoAdsTicketsOfferData.currentOfferContainer = null;

        _customer.Tap("Tab Shop");

        var cards = Game.Panel<ShopWindow>().Stock.Cards.Select(static place => place.Card).OfType<BaseOfferView>();
        Assert.DoesNotContain(cards, static card => card is EvoPackOfferView { Node.ActiveSelf: true } or NoAdsTicketsOfferView { Node.ActiveSelf: true });
    }

    /// <returns>Opens it as its button does.</returns>
    private Action MakeDue(PopupStep offer)
    {
        _customer.Allow(offer);
        var progress = Game.Get<GeneralProgressService>();
        (progress.LevelShowNumber, progress.PlayerDeathCount) = (10, 1);
        switch (offer)
        {
            case PopupStep.EvolutionPack:
                Game.Get<IShopProgress>().Model.EvoPackData.needTryForceShowOnNextLevel = true;
                Game.Get<EvoPackService>().TryActivate();
                return Button("Evolution pack");
            case PopupStep.StarterPack:
                Game.Get<StarterPackService>().StartTimer(1);
                return Button("Starter pack offer");
            case PopupStep.NoAdsTickets:
                return Button("No-ads tickets offer");
            case PopupStep.Tickets:
                _customer.Buy("no_ads_tickets_1");
                _customer.Wait(25);
                Game.Get<AdsTicketsCurrencyService>().Amount = 0;
                return Button("Tickets offer");
            case PopupStep.Fuel:
                Game.Get<FuelCurrencyService>().Amount = 0;
                return Button("Fuel offer");
            default:
                return () => Game.Get<GameBoostPanelController>().CreateOfferPanel(isForceOpened: false);
        }

        Action Button(string name) => () =>
        {
            Game.Play(0.5f);
            _customer.Tap(name);
        };
    }

    private List<string> Told(Action open, StoreAnswer answer)
    {
        var known = Game.Events.Count;
        open();
        Game.Play(0.5f);
        _customer.Store.Answer = answer;
        _customer.Tap("Buy");
        return [.. Game.Events[known..].Where(static line => line.StartsWith("Analytics iap_"))
            .Select(static line => line.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)).Select(static words => $"{words[1]} {words[3]}")];
    }
}
