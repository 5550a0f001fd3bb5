using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Framework.Vexo;
using Zorvel.Gameplay.Level;
using Zorvel.Meta;
using Zorvel.Meta.Profile;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Store;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Tests.Profile;

public sealed class ProfileScreensTests : IDisposable
{
    private readonly PlayedGame _game = new(popups: [PopupStep.Experience]);

    public ProfileScreensTests()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.LoseAttempt();
        _game.Play(2);
    }

    private ProfileService Profile => _game.Get<ProfileService>();

    private PlayerService Player => _game.Get<PlayerService>();

    private ProfileData Saved => _game.Get<ICommonProgress>().Model.ProfileData;

    private long Gems => _game.Get<HardCurrencyService>().Amount;

    private bool IsPanelShown => _game.World.Scenes.FindAll<ExpPanelView>(includeInactive: false).Any(static panel => panel.IsShown);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_purchase_shows_its_level_at_once_with_those_that_waited_and_one_that_comes_meanwhile_follows()
    {
        var gems = Gems;
        RaiseLevel(PlaceType.Daily);
        Assert.False(IsPanelShown);

        RaiseLevel(PlaceType.Offer);
        RaiseLevel(PlaceType.Offer);
        Assert.Equal((gems, "3"), (Gems, _game.Panel<ExpPanelView>().LevelNumber.Text));
        Tap("Claim");
        Assert.Equal((gems + 15, "4"), (Gems, _game.Panel<ExpPanelView>().LevelNumber.Text));
        _game.Play(1);
        Tap("Claim");

        Assert.Equal((gems + 15 + 21, false, 0), (Gems, IsPanelShown, Saved.FirstUnpaidLevel));
    }

    [Fact]
    public void Experience_comes_with_the_goods_and_its_level_is_shown_when_they_are_taken()
    {
        _game.Get<ICommonProgress>().SetExpCount(Profile.GetExpForLevelUp());
        var gift = _game.Get<IConfigService>().ShopProductsConfig.GetData("reward_gems")!;

        _game.Get<ShopServiceHandler>().ProcessPurchase(gift, PurchaseConst.SHOP_WINDOW, PlaceType.Pack).Forget();
        Assert.Equal((2, 1, Profile.GetExpForPlace(PlaceType.Pack)), (Saved.ProfileLevel, Saved.FirstUnpaidLevel, Saved.ExpCount));
        _game.Play(3);
        Assert.False(IsPanelShown);
        _game.Panel<GameRewardsPanel>().ClaimButton.Click();
        _game.Play(1);

        Assert.True(IsPanelShown);
        Assert.Equal($"+{Saved.ExpCount}", _game.Panel<ExpRewardElementView>().Count.Text);
    }

    [Fact]
    public void Escape_leaves_the_list_of_the_levels()
    {
        Tap("settings", "Experience");
        Assert.True(IsPanelShown);

        _game.Hand.Key(Keys.Escape);
        _game.Play(1);

        Assert.False(IsPanelShown);
    }

    [Fact]
    public void A_level_from_a_boss_is_paid_at_home_and_brings_its_face()
    {
        _game.StartBattle();
        _game.WinLevel();
        _game.GoHome();
        _game.Play(4);
        _game.Get<ICommonProgress>().SetProfileLevel(10);
        _game.Get<ICommonProgress>().SetExpCount(Profile.GetExpForLevelUp());
        _game.EnterBossMode();
        Tap("settings", "Experience", "Claim");
        _game.MeetBoss().ForceKill();
        _game.GoHome();
        _game.Play(4);
        Assert.True(IsPanelShown);
        Assert.Null(Player.GetOpenedAvatarConfig(5));

        Tap("Claim");

        Assert.NotNull(Player.GetOpenedAvatarConfig(5));
        Assert.Equal("Lv.11", _game.Panel<SettingsButtonProfileView>().Level.Text);
    }

    [Fact]
    public void An_old_save_gets_its_level_and_a_letter_that_pays_once_and_a_new_one_neither()
    {
        Assert.Equal((true, 1), (Saved.IsProfileMigrated, Saved.ProfileLevel));
        var (progress, gems) = (_game.Get<GeneralProgressService>(), Gems);
        (progress.LevelIndex, progress.LevelShowNumber, Saved.IsProfileMigrated) = (10, 11, false);
        _game.StartBattle();
        _game.LoseAttempt();
        _game.Play(4);
        Assert.Equal((5, gems), (Saved.ProfileLevel, Gems));

        Tap("Close");

        Assert.Equal((gems + 24, false), (Gems, IsPanelShown));
        Assert.Empty(_game.Get<LocalLetterService>().Letters);
    }

    [Fact]
    public void The_list_goes_beyond_level_1000_with_few_rows_and_holds_the_game_until_it_is_closed()
    {
        _game.Get<ICommonProgress>().SetProfileLevel(1200);
        var gems = Gems;

        Tap("settings", "Experience");
        var rows = _game.World.Scenes.FindAll<ExpScrollElementView>(includeInactive: false).ToList();
        Assert.Contains(rows, static row => row.CurrentLevel.Text == "1200");
        Assert.InRange(rows.Count, 5, 10);
        Assert.Equal(0, _game.World.Clock.Scale);

        Tap("Claim");
        Assert.Equal((1f, gems, false), (_game.World.Clock.Scale, Gems, _game.Panel<SettingsPanel>().IsShown));
    }

    [Fact]
    public void The_first_name_is_free_and_only_a_new_valid_one_costs_a_video()
    {
        Tap("settings", "Edit name");
        var popup = _game.Panel<InputUsernamePopUp>();
        Write("A_b");
        Tap("Confirm");
        Assert.Equal((true, "Player"), (popup.IsShown, Player.DisplayName));
        _game.Hand.Type("1");
        Tap("Confirm");
        Assert.Equal((false, "Ab1"), (popup.IsShown, Player.DisplayName));

        Tap("Edit name", "Confirm");
        Assert.False(popup.IsShown);
        Tap("Edit name");
        Write("x");
        Tap("Confirm", "Close");
        Assert.Null(_game.World.Input.EditedField);
        Assert.DoesNotContain(_game.Events, static text => text.Contains("AdCard"));

        Tap("Edit name");
        Write("Pan");
        Tap("Confirm");
        Assert.Equal("Ab1", Player.DisplayName);
        _game.Play(8);
        Tap("Close");
        Assert.Equal("Pan", Player.DisplayName);
    }

    [Theory]
    [InlineData("Pan", "Pan", false)]
    [InlineData("Pa", "Player", true)]
    public void Enter_confirms_a_name_that_is_long_enough(string typed, string name, bool staysOpen)
    {
        Tap("settings", "Edit name");
        Write(typed);
        _game.Hand.Key(Keys.Enter);
        _game.Play(0.6f);

        Assert.Equal((name, staysOpen, staysOpen), (Player.DisplayName, _game.Panel<InputUsernamePopUp>().IsShown, _game.World.Input.EditedField != null));
    }

    [Fact]
    public void A_name_with_markup_is_drawn_as_it_stands()
    {
        Player.DisplayName = "<b>Pan</b>";
        Tap("settings");

        Assert.Equal("<b>Pan</b>", _game.Panel<ProfileComponent>().DisplayName.PlainText);
    }

    [Fact]
    public void A_face_counts_when_it_is_confirmed_and_a_locked_one_cannot_be_picked()
    {
        Tap("settings", "Avatar", "Avatar 3", "Close", "Avatar", "Confirm");
        Assert.Equal(0, Player.GetCurrentAvatarIndex());

        Tap("Avatar", "Avatar 3");
        Assert.Throws<OutOfReachException>(() => Tap("Avatar 6"));
        Tap("Confirm");
        Assert.Equal(2, Player.GetCurrentAvatarIndex());
        Assert.Same(Player.GetCurrentAvatar(), _game.Panel<AvatarImageObserver>().AvatarImage.Sprite);
    }

    [Theory]
    [InlineData(false, "Close")]
    [InlineData(false, "Star 3", "Rate")]
    [InlineData(true, "Star 4", "Rate")]
    public void The_question_for_stars_comes_once_after_a_stage_and_only_four_lead_to_the_store(bool opensStore, params string[] taps)
    {
        var (service, isOpened) = (_game.Get<RateUsService>(), false);
        _game.World.Device.Route(VexoKitApp.Instance.ReviewPage, () => Task.FromResult(isOpened = true));
        Assert.True(service.TryShowAfterStageCompleted().IsCompleted);

        _game.Get<LevelProgressService>().CompleteStage();
        var question = service.TryShowAfterStageCompleted();
        _game.PlayUntil("RateUsPanel shown");
        var panel = _game.Panel<RateUsPanel>();
        Assert.False(panel.RateButton.IsVisibleAndInteractable || panel.CloseButton.IsVisibleAndInteractable);
        _game.Play(2.5f);
        Tap(taps);

        Assert.Equal((true, opensStore), (question.IsCompleted, isOpened));
        Assert.True(service.TryShowAfterStageCompleted().IsCompleted);
    }

    private void RaiseLevel(PlaceType place)
    {
        Profile.AddExp(place, Profile.GetExpForLevelUp() - Saved.ExpCount + 1);
        _game.Play(1);
    }

    private void Write(string name)
    {
        _game.Panel<UsernamePresenter>().InputText.Text = "";
        _game.Hand.Type(name);
    }

    private void Tap(params string[] buttons) => _game.TapThrough(buttons);
}
