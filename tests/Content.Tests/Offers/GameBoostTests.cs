using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Tests.Shop;
using Zorvel.Data;
using Zorvel.Desktop.Store;
using Zorvel.Offers;
using Zorvel.Offers.Boost;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Content.Tests.Offers;

public sealed class GameBoostTests : IDisposable
{
    private readonly Customer _customer = new();

    private PlayedGame Game => _customer.Game;

    private float Speed => Game.World.Clock.Scale;

    private GameBoostOfferData Data => Game.Get<IShopProgress>().Model.GameBoostOfferData;

    private bool IsPopupOpen => Game.Get<OfferPopups>().IsAnyOpen;

    public void Dispose() => _customer.Dispose();

    [Fact]
    public void Taps_go_through_the_speeds_and_the_choice_holds_only_in_classic_battles()
    {
        Start();
        Assert.Equal([1.5f, 2, 3, 1, 1.5f, 2], Enumerable.Range(0, 6).Select(_ => TapSpeed()).ToList());

        Game.Level.Player.ForceKill();
        Assert.Equal(1, Speed);
        Game.GoHome();
        Game.Play(3);
        Game.EnterBossMode();
        Game.CallBoss();
        Game.Play(1);
        Assert.Equal((1, false), (Speed, Game.Panels.GamePanel.GameBoostButton.Node.IsActive));
        Game.GiveUp("ZorvelBossPreLevelState");
        Game.LeaveBossMode();

        Start();
        Assert.Equal(2, Speed);
        Game.WinLevel();
        // The fall of a nest holds its breath for a moment.
        Game.Play(0.5f);
        Assert.Equal(1, Speed);
    }

    [Fact]
    public void The_trial_runs_in_a_pause_but_not_backwards_nor_in_a_video_nor_switched_off()
    {
        Start();
        TapSpeed();
        Pass(minutes: -600);
        Game.Tap("pause");
        Pass(minutes: 1);
        Game.Tap("Continue");
        Game.Play(0.5f);
        Game.Tap("Get energy");
        Pass(minutes: 10);
        Game.Play(5);
        TapSpeed();
        TapSpeed();
        TapSpeed();
        Pass(minutes: 10);

        Assert.InRange(Data.PassedTime.TotalSeconds, 60, 65);
        Assert.Equal(1.5f, TapSpeed());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_end_of_the_trial_brings_the_popup_or_the_next_home_screen_does_if_the_battle_ends_first(bool endsFirst)
    {
        Game.Get<MutedPopups>().MuteAllBut(PopupStep.GameBoost);
        Start();
        TapSpeed();
        Pass(minutes: 5);
        Assert.Equal((1, false, false), (Speed, Data.IsBought, IsPopupOpen));

        if (endsFirst)
            Game.WinLevel();
        Game.Play(2);

        Assert.Equal((endsFirst ? 1 : 0, !endsFirst), (Speed, IsPopupOpen));
        if (!endsFirst)
            Buy(StoreAnswer.Yes);
        else
            Game.GoHome();
        Game.Play(3);
        Assert.Equal(endsFirst, IsPopupOpen);
    }

    [Fact]
    public void A_boost_that_is_paid_during_the_trial_stays()
    {
        Start();
        TapSpeed();
        TapSpeed();
        _customer.Buy("game_boost");

        Pass(minutes: 60);
        Game.Play(3);

        Assert.Equal((2, true, false), (Speed, Data.IsBought, IsPopupOpen));
    }

    [Fact]
    public void Its_card_is_stamped_before_it_leaves_the_shop_and_sells_nothing_more_meanwhile()
    {
        _customer.Store.Answer = StoreAnswer.Yes;
        _customer.Tap("Tab Shop");
        _customer.Tap("Page offers");
        var card = Game.Panel<GameBoostOfferView>();

        card.Controls.BuyButton.Click();
        Game.PlayUntil("Purchase granted");
        Game.Play(0.3f);
        card.Controls.BuyButton.Click();
        Assert.Equal((true, true), (card.Node.IsActive, card.Controls.Sold.Node.IsActive));

        Game.Play(1.5f);
        Assert.False(card.Node.IsActive);
        Assert.Single(Game.Events, static line => line.StartsWith("Store paid"));
    }

    [Fact]
    public void The_home_screen_reminds_of_it_and_a_purchase_there_speeds_up_only_the_battle()
    {
        Game.Get<MutedPopups>().MuteAllBut(PopupStep.GameBoost);
        Game.Get<GeneralProgressService>().LevelShowNumber = 10;
        Start();
        Game.Level.Player.ForceKill();
        var lessons = Game.Get<TutorialService>();
        lessons.IsDailyQuestTutorialCompleted = false;
        Game.GoHome();
        Game.Play(3);
        Assert.Equal((0, true, false), (Speed, IsPopupOpen, lessons.Overlay!.IsTeaching));

        Buy(StoreAnswer.Decline);
        Assert.Equal((0, true, false), (Speed, IsPopupOpen, Data.IsBought));
        Buy(StoreAnswer.Yes);
        Assert.Equal((1, false, true), (Speed, IsPopupOpen, lessons.Overlay.IsTeaching));
        Game.Tap("Quest");

        Start();
        Pass(minutes: 60);
        Assert.Equal(1.5f, Speed);
    }

    [Fact]
    public void The_shop_has_its_card_until_it_is_bought()
    {
        Game.Tap("Tab Shop");
        Game.Play(1);
        var card = Game.Panel<GameBoostOfferView>();
        _customer.Store.Answer = StoreAnswer.Yes;

        card.Controls.BuyButton.Click();
        _customer.TakeRewards(2);

        Assert.Equal((true, false, 1), (Data.IsBought, card.Node.ActiveSelf, Speed));
    }

    [Fact]
    public void A_closed_lesson_starts_the_trial_and_leaves_the_button_and_later_pauses_alone()
    {
        Game.Get<TutorialService>().IsGameBoostTutorialCompleted = false;
        Game.Get<GeneralProgressService>().PlayerDeathCount = 1;
        Start();
        Game.Tap("pause");
        Game.Play(6);
        Assert.DoesNotContain("Lesson lifts Speed", Game.Events);
        Game.Tap("Continue");
        Game.Play(1);
        Assert.Equal(0, Speed);

        var overlay = Game.Get<TutorialService>().Overlay!;
        overlay.CloseButton.Click();
        Game.Play(0.5f);
        Assert.Equal((1.5f, 2), (Speed, TapSpeed()));

        Game.Tap("pause");
        overlay.CloseButton.Click();
        Assert.Equal(0, Speed);
    }

    [Fact]
    public void A_boost_from_before_there_was_a_trial_is_owned()
    {
        (Data.IsMigration, Data.IsBought) = (false, true);
        Game.Get<IShopProgress>().SaveData(true);
        Game.Play(1);

        using var later = new Customer(_customer.Disk);

        var boost = later.Game.Get<GameBoostService>();
        Assert.Equal((true, false), (boost.IsOfferActive(), boost.IsTrialActive()));
    }

    [Fact]
    public void It_is_offered_from_the_first_defeat_at_the_third_level_and_again_at_some_later_ones()
    {
        var (progress, boost) = (Game.Get<GeneralProgressService>(), Game.Get<GameBoostService>());
        (int Level, int Defeats, (bool Button, bool Lesson, bool Reminder) Expected)[] cases =
        [
            (2, 5, (false, false, false)), (3, 0, (false, false, false)), (3, 1, (true, true, false)), (4, 0, (true, false, false)),
            (5, 1, (true, true, true)), (5, 2, (true, true, false)),
        ];
        foreach (var (level, defeats, expected) in cases)
        {
            (progress.LevelShowNumber, progress.PlayerDeathCount) = (level, defeats);
            Assert.Equal(expected, (boost.CanShowOffer(), boost.CanTeachOffer(), boost.CanShowOfferRepeated()));
        }
    }

    private void Start()
    {
        Game.StartBattle();
        Game.Play(0.5f);
    }

    private float TapSpeed()
    {
        Game.Tap("Speed");
        return Speed;
    }

    private void Pass(int minutes)
    {
        Game.World.Clock.Shift(TimeSpan.FromMinutes(minutes));
        Game.Play(0.5f);
    }

    private void Buy(StoreAnswer answer)
    {
        _customer.Store.Answer = answer;
        Game.Tap("Buy");
        Game.Play(1);
    }
}
