using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Tests.Shop;
using Zorvel.Data;
using Zorvel.Desktop.Store;
using Zorvel.Framework.Pauses;
using Zorvel.Offers.Tickets;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Store;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Tests.Offers;

public sealed class TicketsOfferTests : IDisposable
{
    private const double Minute = 1 / 60.0;

    private readonly Customer _customer = new();

    public TicketsOfferTests() => _customer.Allow(PopupStep.NoAdsTickets, PopupStep.Tickets);

    private NoAdsTicketsOfferService NoAds => _customer.Game.Get<NoAdsTicketsOfferService>();

    private TicketsOfferService Successor => _customer.Game.Get<TicketsOfferService>();

    private AdsTicketsCurrencyService Tickets => _customer.Game.Get<AdsTicketsCurrencyService>();

    public void Dispose() => _customer.Dispose();

    [Fact]
    public void It_comes_once_in_the_first_level_and_before_each_even_one_to_who_holds_no_ticket()
    {
        _customer.Game.Get<GeneralProgressService>().MaxReachedLogicalStage = 2;
        int[] visits = [1, 1, 2, 2, 3, 4, 6];

        Assert.Equal([1, 2, 4], visits.Where(level =>
        {
            _customer.Wait(2.1);
            Tickets.Amount = level == 6 ? 1 : 0;
            _customer.ComeTo(level);
            return _customer.Refuse();
        }).ToList());
    }

    [Theory]
    [InlineData(new[] { 0, 4, 4 }, true)]
    [InlineData(new[] { 0, 4, 7 }, false)]
    [InlineData(new[] { 0, 12, 1, 1 }, true)]
    public void The_third_video_within_ten_minutes_brings_it(int[] minutesBetween, bool comes)
    {
        foreach (var minutes in minutesBetween)
        {
            Assert.Null(_customer.Popup());
            _customer.Wait(minutes * Minute);
            _customer.Game.Get<AdsHandler>().InvokeOnAdsReceived(false);
            _customer.Game.Get<AdsHandler>().InvokeOnAdsReceived(true);
            _customer.Game.Play(0.2f);
        }

        Assert.Equal(comes, _customer.Popup() is NoAdsTicketsOfferPanel);
    }

    [Fact]
    public void Refusals_are_followed_by_growing_pauses_and_a_new_window_begins_them_anew()
    {
        foreach (var pause in new[] { 30, 60, 120, 120 })
            AssertPause(pause);
        _customer.Wait(24);
        AssertPause(30);

        void AssertPause(int minutes)
        {
            Assert.True(RefuseAfterLastTicket());
            _customer.Wait((minutes - 1) * Minute);
            Assert.False(RefuseAfterLastTicket());
            _customer.Wait(Minute);
        }
    }

    [Fact]
    public void Windows_roll_over_and_three_refusals_bring_the_next_step()
    {
        List<string> sold = [];
        foreach (var refusals in new[] { 2, 1, 3, 3 })
        {
            RefuseAgainAndAgain(refusals);
            _customer.Tap("No-ads tickets offer");
            _customer.Tap("No, thanks");
            _customer.Wait(24);
            Assert.Equal(24, NoAds.GetLeftTime().TotalHours, 0.01);
            sold.Add(NoAds.Product!.ProductId);
        }

        Assert.Equal(["no_ads_tickets_1", "no_ads_tickets_2", "no_ads_tickets_3", "no_ads_tickets_3"], sold);
    }

    [Fact]
    public void The_tickets_offer_takes_over_when_the_bought_window_ends_and_walks_its_ladder()
    {
        _customer.Wait(5);
        _customer.Buy(NoAds.Product!.ProductId);
        _customer.Wait(18.9);
        Assert.Equal((null, null), (NoAds.Product, Successor.Product));
        _customer.Wait(0.1);

        List<string> sold = [Successor.Product!.ProductId];
        foreach (var (refusals, buys) in new[] { (0, true), (0, true), (3, false), (3, true), (0, false) })
        {
            RefuseAgainAndAgain(refusals);
            if (buys)
                _customer.Buy(Successor.Product!.ProductId);
            Assert.Equal(buys, Successor.Product == null);
            _customer.Wait(24);
            sold.Add(Successor.Product!.ProductId);
        }

        Assert.Equal([1, 2, 3, 2, 2, 2], sold.Select(id => id[^1] - '0'));
        Assert.Null(NoAds.Product);
    }

    [Fact]
    public void The_last_ticket_does_not_wait_for_the_next_window()
    {
        _customer.Buy(NoAds.Product!.ProductId);
        Tickets.Spend(Tickets.Amount - 1);
        Assert.False(_customer.Refuse());

        Tickets.Spend(1);
        _customer.Game.Play(0.2f);

        Assert.IsType<TicketsOfferPanel>(_customer.Popup());
    }

    [Fact]
    public void One_that_comes_at_the_end_of_a_lost_attempt_is_closed_before_the_curtain_falls()
    {
        var game = _customer.Game;
        game.StartBattle();
        game.Get<InLevelCoinsService>().AddCoinsInCurrentAttempt(10, isConversion: false);
        game.Level.Player.ForceKill();
        game.PlayUntil("CoinsX2Panel shown");
        Tickets.Amount = 1;
        Tickets.Spend(1);
        game.World.Scenes.Find<CoinsX2Panel>()!.SkipButton.Click();
        game.Play(5);
        Assert.False(game.Panels.FinalCurtain.IsShown);

        Assert.True(_customer.Refuse());
        game.GoHome();
    }

    [Fact]
    public void No_window_opens_while_videos_are_free()
    {
        _customer.Game.Get<NoAdsPremiumService>().Activate(48);
        _customer.Wait(25);
        Assert.False(NoAds.IsAvailable);
        _customer.Wait(24);
        Assert.True(NoAds.IsAvailable);
    }

    [Fact]
    public void A_popup_sells_what_it_shows_when_the_window_rolls_over_behind_it()
    {
        RefuseAgainAndAgain(3);
        _customer.Tap("No-ads tickets offer");
        _customer.Wait(24);
        Assert.Equal("no_ads_tickets_2", NoAds.Product!.ProductId);

        BuyInPopup();

        var shown = _customer.Game.Get<StoreService>().GetProduct("no_ads_tickets_1")!;
        Assert.Equal((20, shown.Price), (Tickets.Amount, _customer.Spent));
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void A_battle_stands_still_behind_it_and_goes_on_at_its_speed(bool isSuccessor, bool buys)
    {
        if (isSuccessor)
            _customer.Buy(NoAds.Product!.ProductId);
        _customer.Game.StartBattle();
        _customer.Game.Play(2);
        TimeScaleService.ChangeGameSped(2);
        SpendLastTicket();
        _customer.Game.Play(0.5f);
        Assert.Equal(0, TimeScaleService.GetCurrentSpeed);

        if (buys)
            BuyInPopup(whileRewardsAreShown: () => Assert.Equal(0, TimeScaleService.GetCurrentSpeed));
        else
            _customer.Refuse();

        Assert.Equal((null, 2), (_customer.Popup(), TimeScaleService.GetCurrentSpeed));
        Assert.Equal(buys ? 0 : 1, (isSuccessor ? (TicketsOfferRecord)Successor.CurrentData : NoAds.CurrentData).viewedPopUPCounter);
    }

    [Fact]
    public void A_battle_that_begins_behind_it_waits()
    {
        SpendLastTicket();
        _customer.Game.StartBattle();
        _customer.Game.Play(0.1f);
        Assert.Equal(0, TimeScaleService.GetCurrentSpeed);

        _customer.Refuse();

        Assert.Equal(1, TimeScaleService.GetCurrentSpeed);
    }

    [Fact]
    public void It_does_not_flash_up_when_the_last_ticket_has_paid_the_way_to_a_boss()
    {
        _customer.Game.Get<BossKeysCurrencyService>().Reset();
        Tickets.Amount = 1;
        _customer.Game.OpenEvents();

        _customer.Game.Tap("Video for a key");
        _customer.Game.PlayUntil("enters ZorvelBossPreLevelState");

        Assert.Equal(0, Tickets.Amount);
        Assert.DoesNotContain("NoAdsTicketsOfferPanel panel created", _customer.Game.Events);
    }

    [Fact]
    public void It_is_also_sold_in_the_boss_mode()
    {
        _customer.Game.Play(2);
        _customer.Game.EnterBossMode();
        SpendLastTicket();
        _customer.Game.Play(0.5f);

        BuyInPopup();

        Assert.Equal((20, true), (Tickets.Amount, NoAds.CurrentData.isBought));
    }

    private void SpendLastTicket()
    {
        Tickets.Amount = 1;
        _customer.Game.Get<AdsService>().TryShowReward("test", null, static _ => { });
    }

    private bool RefuseAfterLastTicket()
    {
        SpendLastTicket();
        return _customer.Refuse();
    }

    private void RefuseAgainAndAgain(int times)
    {
        for (var i = 0; i < times; i++)
        {
            _customer.Wait(2.1);
            Assert.True(RefuseAfterLastTicket());
        }
    }

    private void BuyInPopup(Action? whileRewardsAreShown = null)
    {
        _customer.Store.Answer = StoreAnswer.Yes;
        _customer.Tap("Buy");
        _customer.Game.Play(2);
        whileRewardsAreShown?.Invoke();
        for (var tries = 0; tries < 50 && _customer.Popup() != null; tries++)
            _customer.TakeRewards(0.1f);
    }
}
