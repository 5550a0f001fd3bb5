using Zorvel.Content.Tests.Lessons;
using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Tests.Shop;
using Zorvel.Data;
using Zorvel.Framework.Pauses;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Level;
using Zorvel.Meta;
using Zorvel.Meta.Profile;
using Zorvel.Modes.Classic;
using Zorvel.Offers;
using Zorvel.Offers.Tickets;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Content.Tests.Offers;

public sealed class PopupChainTests
{
    private static readonly PopupStep[] All = Enum.GetValues<PopupStep>();

    [Theory]
    [InlineData(false, "NoAdsTicketsOfferPanel")]
    [InlineData(true, "TicketsOfferPanel")]
    public void Those_that_are_due_come_one_by_one_and_the_start_is_armed_behind_the_last(bool hasBoughtNoAds, string tickets)
    {
        using var customer = new Customer();
        var game = customer.Game;
        Assert.Equal(All, game.Get<Container>().ResolveAll<IPreLevelPopup>().Select(popup => popup.Step).Order());
        if (hasBoughtNoAds)
            customer.Buy("no_ads_tickets_1");
        customer.Wait(25);
        game.Get<AdsTicketsCurrencyService>().Amount = 0;
        game.Get<FuelCurrencyService>().Amount = 0;
        game.Get<ProfileService>().AddExp(PlaceType.Level, 5000);
        game.Get<IShopProgress>().Model.EvoPackData.needTryForceShowOnNextLevel = true;
        customer.Allow(All);
        customer.ComeTo(10);
        game.Get<GeneralProgressService>().PlayerDeathCount = 1;

        foreach (var name in new[] { "ExpPanelView", "EvoPackOfferPanel", tickets, "StarterPackOfferPanel", "FuelOffersKitPanel" })
        {
            game.Play(Offered.Patience);
            var popup = Assert.Single(Popups(game));
            Assert.Equal(name, popup.GetType().Name);
            var fuel = game.Get<FuelCurrencyService>();
            fuel.Amount = 1;
            PressStart();
            fuel.Amount = 0;
            Assert.IsType<ZorvelPreLevelState>(game.Get<ZorvelStateMachine>().ActiveState);
            customer.Tap(WayOut(popup)!.Node.Name);
        }
        game.Play(1);

        Assert.Equal(
            [$"Left {tickets.Replace("Panel", "Button")}", "Right StarterPackOfferButton"],
            customer.Game.All<BaseOfferButton>().Select(button => $"{button.Node.Parent!.Name} {button.GetType().Name}").Order());
        Assert.Equal(("GameBoostOfferPanel", 0), (Assert.Single(Popups(game)).GetType().Name, TimeScaleService.GetCurrentSpeed));
        game.Get<FuelCurrencyService>().Amount = 1;
        PressStart();
        Assert.IsNotType<ZorvelPreLevelState>(game.Get<ZorvelStateMachine>().ActiveState);

        void PressStart() => game.Panel<ZorvelPreLevelPanel>().StartButton.InvokeClick();
    }

    [Fact]
    public void A_new_player_meets_no_other_offer_than_no_ads_before_the_third_level_and_none_over_a_lesson()
    {
        using var pupil = new Pupil([.. typeof(TutorialStatesData).GetFields().Select(flag => flag.Name)]);
        var game = pupil.Game;
        game.PlayUntil("enters ZorvelGameLoopState");
        game.Get<MutedPopups>().MuteAllBut(All);
        Dictionary<BaseWindow, string> met = [];

        // He loses twice in the last stage of each level, and then wins it.
        for (var attempt = 1; attempt <= 6; attempt++)
        {
            var progress = game.Get<LevelProgressService>();
            progress.CurrentStageIndex = progress.LastStageIndex;
            progress.StartNewStage();
            if (attempt % 3 == 0)
                game.WinLevel();
            else
                pupil.Level.Player.ForceKill();
            game.World.Clock.Shift(TimeSpan.FromHours(3));
            GoOnUntil<ZorvelPreLevelState>();
            if (attempt < 6)
                GoOnUntil<ZorvelGameLoopState>();
        }

        Assert.Equal(["NoAdsTicketsOfferPanel in 1", "NoAdsTicketsOfferPanel in 2"], met.Values);
        Assert.NotEmpty(pupil.Heard);

        void GoOnUntil<TState>()
        {
            for (var taps = 0; game.Get<IGameModesService>().RunningMachine()?.ActiveState is not TState; taps++)
            {
                Assert.True(taps < 200, $"He is stuck. Last: {string.Join("; ", game.Events.TakeLast(5))}");
                game.Play(0.5f);
                var popup = Popups(game).SingleOrDefault();
                Assert.False(popup is OfferWindow && pupil.IsTaught);
                if (popup is OfferWindow)
                    met.TryAdd(popup, $"{popup.GetType().Name} in {game.Get<GeneralProgressService>().LevelShowNumber}");
                if (pupil.IsTaught)
                    TapFirst("Fingertip", "Go on");
                else if (popup != null)
                    TapFirst(WayOut(popup)!.Node.Name);
                else
                    TapFirst("Back", "Close portal", "Start", "Skip", "Anywhere", "Claim", "Tab Battle");
            }
        }

        void TapFirst(params string[] names)
        {
            if (names.FirstOrDefault(name => game.World.Scenes.AllNodes(includeInactive: false).Any(node => node.Name == name) && pupil.Hand.WhyNot(name) == null) is { } name)
                pupil.Hand.Tap(name);
        }
    }

    [Fact]
    public void A_lesson_holds_the_chain_up_and_keeps_the_last_ticket_from_bringing_a_popup()
    {
        using var customer = new Customer();
        var game = customer.Game;
        customer.Allow(PopupStep.NoAdsTickets);
        game.Get<TutorialService>().Teach(new Lesson(game.Panel<ZorvelPreLevelPanel>().StartButton.Node));
        var chain = game.Get<PopupChain>().Run(CancellationToken.None);
        game.Get<AdsTicketsCurrencyService>().Amount = 1;
        game.Get<AdsTicketsCurrencyService>().Spend(1);
        game.Play(5);
        Assert.Null(customer.Popup());

        customer.Tap("Leave lesson");

        Assert.True(customer.Refuse());
        Assert.True(chain.IsCompletedSuccessfully);
    }

    [Fact]
    public void The_offers_of_a_mode_end_with_it()
    {
        using var game = BossVisit.Start();
        var shop = game.Get<IShopProgress>().Model;
        var day = shop.DailyOfferData.StartDate;
        game.EnterBossMode();

        game.World.Clock.Shift(TimeSpan.FromDays(2));
        game.Play(2);
        Assert.Equal(day, shop.DailyOfferData.StartDate);
        Assert.Equal(24, game.Get<NoAdsTicketsOfferService>().GetLeftTime().TotalHours, 0.01);
        game.LeaveBossMode();
        game.Play(0.5f);
        game.Get<AdsHandler>().InvokeOnAdsReceived(true);

        Assert.Equal((day.AddDays(2), 1), (shop.DailyOfferData.StartDate, shop.NoAdsTicketsOfferData.viewedAdsCounter));
    }

    private static IEnumerable<BaseWindow> Popups(PlayedGame game) =>
        game.World.Scenes.FindAll<BaseWindow>(includeInactive: false).Where(window => window.IsShown && WayOut(window) != null);

    private static BaseButton? WayOut(BaseWindow window) => window switch
    {
        OfferWindow offer => offer.CloseButton,
        ExpPanelView levelUp => levelUp.CloseButton,
        RateUsPanel rateUs => rateUs.CloseButton,
        _ => null,
    };
}
