using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Tests.Shop;
using Zorvel.Data;
using Zorvel.Desktop.Store;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Pauses;
using Zorvel.Gameplay.Level;
using Zorvel.Meta.Fuel;
using Zorvel.Offers.Fuel;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Store;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Tests.Fuel;

public sealed class FuelOfferTests : IDisposable
{
    private const string Leave = "No, thanks";

    private readonly Customer _customer = new();

    private PlayedGame Game => _customer.Game;

    private FuelCurrencyService Fuel => Game.Get<FuelCurrencyService>();

    private IFuelOfferService Offer => Game.Get<IFuelOfferService>();

    private bool IsKitOpen => Game.Get<IPanelService>().IsPanelExist(PanelName.FuelOffersKitPanel);

    private int Stage => Game.Get<LevelProgressService>().CurrentStageIndex;

    public void Dispose() => _customer.Dispose();

    [Fact]
    public void The_price_climbs_with_purchases_and_falls_without_and_the_offer_rests_in_between()
    {
        Assert.Null(After(hours: 100));
        TapAndWait("Get fuel");
        TapAndWait(Leave);
        Assert.Equal(ShopTag.Step2, After(hours: 23));

        Assert.Equal([null, null, ShopTag.Step1, ShopTag.Step1], new[] { After(2), After(10), After(2), After(37) });

        foreach (var next in new[] { ShopTag.Step2, ShopTag.Step3, ShopTag.Step4, ShopTag.Step5, ShopTag.Step6, ShopTag.Step6 })
        {
            Assert.Equal(PurchaseStatus.Successful, _customer.Buy(Offer.Product!.ProductId));
            Assert.Equal([null, null, next], new[] { After(0), After(11.9), After(0.2) });
        }
        Assert.Equal(ShopTag.Step5, After(37));
    }

    [Fact]
    public void An_empty_tank_opens_the_kit_in_place_of_the_level_and_what_is_bought_there_starts_it()
    {
        Fuel.Amount = 0;
        var gems = Game.Get<HardCurrencyService>().Amount;
        TapAndWait("Start");
        Assert.Equal((true, 1), (IsKitOpen, Game.World.Clock.Scale));
        Assert.DoesNotContain(Game.Events, static text => text.EndsWith("enters ZorvelStartLevelState"));

        Buy("Buy", StoreAnswer.Yes);
        Assert.Equal((80, gems + 240), (Fuel.Amount, Game.Get<HardCurrencyService>().Amount));
        Assert.False(Game.Panel<FuelOffersKitPanel>().OfferCard.Node.ActiveSelf);

        TapAndWait(Leave);
        Game.Tap("Start");
        Game.PlayUntil("spawned");
        Assert.Equal(79, Fuel.Amount);
    }

    [Theory]
    [InlineData(0, new[] { true, true, true })]
    [InlineData(1, new[] { true, false, true })]
    public void Coming_home_with_an_empty_tank_brings_the_kit_but_with_free_starts_only_once_for_each_emptying(int isFreeStart, bool[] comes)
    {
        Game.Get<MutedPopups>().MuteAllBut(PopupStep.Fuel);
        Game.Get<IConfigService>().FuelConfig.IsFreeStart = isFreeStart;
        Assert.False(ComesAtHome());

        Fuel.Amount = 0;
        var (first, second) = (ComesAtHome(), ComesAtHome());
        Fuel.Add(1);
        Fuel.Spend(1);

        Assert.Equal(comes, new[] { first, second, ComesAtHome() });
    }

    [Theory]
    [InlineData(null, StoreAnswer.No, 1)]
    [InlineData("Buy fuel_1", StoreAnswer.No, 1)]
    [InlineData("Buy fuel_1", StoreAnswer.Yes, 31)]
    [InlineData("Buy", StoreAnswer.Yes, 81)]
    [InlineData("Buy reward_fuel", StoreAnswer.No, 6)]
    public void A_checkpoint_with_too_little_fuel_opens_the_kit_and_the_battle_stands_until_it_is_left(string? button, StoreAnswer answer, int fuel)
    {
        OpenKitAtCheckpoint();
        var countdown = Game.Offer().TimeoutFillImage.Value;

        if (button != null)
            Buy(button, answer);
        Game.Play(2);
        Assert.Equal((0, countdown, fuel, 0), (Game.World.Clock.Scale, Game.Offer().TimeoutFillImage.Value, Fuel.Amount, Stage));

        TapAndWait(Leave);
        Assert.Equal((false, 2), (IsKitOpen, Game.World.Clock.Scale));
        Assert.True(Game.Offer().TimeoutFillImage.Value < countdown);
        TapAndWait("Jump");
        Assert.Equal(fuel > 1 ? (1, false) : (0, true), (Stage, IsKitOpen));
    }

    [Fact]
    public void A_kit_that_goes_with_its_mode_lets_the_game_run_on()
    {
        OpenKitAtCheckpoint();

        Game.Get<IPanelService>().DestroyModePanels();
        Game.World.Frame();

        Assert.Equal(2, Game.World.Clock.Scale);
    }

    [Fact]
    public void Whoever_leaves_the_kit_need_not_watch_the_video_of_its_gift()
    {
        Game.Get<FreeRewardedService>().MarkFreeViewed(Game.Get<IConfigService>().ShopProductsConfig.GetData(ShopType.RewardFuel)[0]);
        Game.World.Network.Slowness = static _ => 2;
        TapAndWait("Get fuel");
        TapAndWait("Buy reward_fuel");

        TapAndWait(Leave);
        Game.Play(3);

        Assert.DoesNotContain("AdCard shows", Game.Events);
    }

    private void OpenKitAtCheckpoint()
    {
        Game.Get<IConfigService>().CheckpointConfig.FuelForStage2 = 2;
        Game.StartBattle();
        Game.LoseInStage(2);
        TimeScaleService.ChangeGameSped(2);
        Fuel.Amount = 1;
        TapAndWait("Jump");
    }

    private ShopTag? After(double hours)
    {
        Game.World.Clock.Shift(TimeSpan.FromHours(hours));
        Offer.TryActivateTimer();
        return Offer.Product?.Tag;
    }

    private bool ComesAtHome()
    {
        _customer.ComeHomeAgain();
        var came = IsKitOpen;
        if (came)
            TapAndWait(Leave);
        return came;
    }

    private void Buy(string button, StoreAnswer answer)
    {
        _customer.Store.Answer = answer;
        Game.Tap(button);
        _customer.TakeRewards(5);
    }

    private void TapAndWait(string button)
    {
        Game.Tap(button);
        Game.Play(0.5f);
    }
}
