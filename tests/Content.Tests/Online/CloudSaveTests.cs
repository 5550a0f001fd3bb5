using Newtonsoft.Json.Linq;
using Zorvel.Desktop.Server;
using Zorvel.Desktop.Store;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Store;

namespace Zorvel.Content.Tests.Online;

public sealed class CloudSaveTests : OnlineTests
{
    private static readonly Uri SecondAddress = new($"https://{Device.AppKey}@other.example");

    private readonly LocalServer _second = new(Device.AppKey);

    public CloudSaveTests()
    {
        One.GamesAccount = Other.GamesAccount = "ada";
        // Else both servers would give the first player the same number.
        _second.State.AddAccount("google:bob");
    }

    [Theory]
    [InlineData(12, 0, 80, 0, 80)]
    [InlineData(80, 0, 12, 0, 80)]
    [InlineData(12, 9.99, 80, 4.99, 12)]
    [InlineData(80, 4.99, 12, 9.99, 12)]
    public void The_better_progress_wins_on_both_devices(int level, decimal paid, int otherLevel, decimal otherPaid, int expected)
    {
        One.Start();
        Other.Start().Start(static world => world.Network.IsOn = false);
        foreach (var (device, reached, amount) in new[] { (One, level, paid), (Other, otherLevel, otherPaid) })
        {
            device.Level = reached;
            device.Change<IShopProgress>(shop => shop.Model.PurchasesTotalAmount = amount);
            device.Upload();
        }

        Assert.Equal(expected, Other.Start().Level);
        Assert.Equal(expected, One.Start().Level);
    }

    [Theory]
    [InlineData(1, 0, 0, 3, true)]
    [InlineData(1, 2, 1, 3, false)]
    [InlineData(1, 3, 1, 2, true)]
    public void On_the_same_level_the_stage_decides_and_then_the_boss(int stage, int boss, int otherStage, int otherBoss, bool isFirstAhead)
    {
        One.Start();
        Other.Start(static world => world.Network.IsOn = false);
        foreach (var (device, reached, beaten) in new[] { (One, stage, boss), (Other, otherStage, otherBoss) })
        {
            device.Change<IBattleProgress>(battle => battle.Model.GeneralProgressData.maxReachedLogicalStage = reached);
            device.Change<IBossProgress>(bosses => bosses.Model.LevelIndex = beaten);
            device.Upload();
        }

        Assert.All([Other, One], device => Assert.Equal(isFirstAhead ? boss : otherBoss, device.Start().Game.Get<IBossProgress>().Model.LevelIndex));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_slow_cloud_is_waited_for(bool hasOlderSave)
    {
        One.Start().Level = 5;
        One.Upload();
        if (hasOlderSave)
            Other.Start(static world => world.Network.IsOn = false).Level = 2;

        Other.Start(static world => world.Network.Slowness = static request => Is(request, "POST", "/storage") ? 8 : 0);

        Assert.Equal(5, Other.Level);
    }

    [Fact]
    public void Coins_spent_after_the_cloud_has_won_stay_spent()
    {
        One.Start().Game.PlayUntil("enters ZorvelPreLevelState");
        One.Game.Get<GeneralCoinsService>().Add(500);
        One.Level = 2;
        One.Upload();

        Other.Start().Game.PlayUntil("enters ZorvelPreLevelState");
        Other.Game.Get<GeneralCoinsService>().Spend(120);

        Other.Start().Game.PlayUntil("enters ZorvelPreLevelState");
        Assert.Equal(380, Other.Game.Get<GeneralCoinsService>().Amount);
    }

    [Theory]
    [InlineData("boss_keys_1", "gems_3")]
    [InlineData("gems_3", "boss_keys_1")]
    [InlineData("no_ads_base", "gems_3")]
    public void What_two_devices_have_bought_apart_is_on_both_in_the_end_and_once(string product, string otherProduct)
    {
        One.Start().Level = 2;
        AtHome(One.Upload());
        AtHome(Other);
        Buy(One, product);
        Refuse("PUT", "/storage");
        Buy(Other, otherProduct);
        // It decides where both have paid the same.
        Other.Level = 3;
        Server.Interference = null;
        var (ofOne, ofOther) = (Bought(One), Bought(Other));
        var both = (ofOne.Spent + ofOther.Spent, Math.Max(ofOne.Gems, ofOther.Gems), Math.Max(ofOne.Keys, ofOther.Keys), ofOne.HasNoAds);

        foreach (var device in new[] { Other, One, Other, One })
            AtHome(device).Upload();

        Assert.Equal((both, both), (Bought(One), Bought(Other)));
    }

    [Fact]
    public void A_device_that_is_left_running_never_sends_its_purse_without_its_receipts()
    {
        One.Start().Level = 2;
        AtHome(One.Upload());
        AtHome(Other).Upload();
        Buy(One, "gems_3");
        var bought = Bought(One);

        Other.Level = 3;
        Other.Game.Get<GeneralCoinsService>().Add(10);
        Other.Upload();

        Assert.Equal(bought, Bought(AtHome(One)));
    }

    [Fact]
    public void A_device_that_is_left_running_never_writes_over_what_another_has_reached_meanwhile()
    {
        One.Start().Level = 2;
        Other.Start().Level = 3;
        Other.Upload();
        One.Start().Level = 10;
        One.Upload();

        Other.Level = 4;
        Other.Upload();

        Assert.Equal(10, CloudLevel);
        Assert.Equal(10, Other.Start().Level);
    }

    [Fact]
    public void A_won_level_goes_to_the_cloud_whole_long_after_the_token_has_run_out()
    {
        One.GamesAccount = "";
        One.Start().Game.World.Clock.Shift(TimeSpan.FromMinutes(5));

        One.WinFirstLevel();

        Assert.Equal(2, CloudLevel);
        Assert.Contains("hero_collcetion/hero_key", Server.State.Accounts[0].Objects.Keys);
        Assert.DoesNotContain(One.Log, line => line.Contains("[Warn") || line.Contains("[Error"));
        Assert.Contains(One.Start().Log, line => line.Contains("bigger than local: => Equal"));
    }

    [Fact]
    public void A_token_that_the_server_rejects_is_replaced_once()
    {
        One.Start().Level = 4;
        Server.ExpireTokens();
        Assert.Equal(4, Uploaded());

        var writes = 0;
        Server.Interference = request => Is(request, "PUT", "/storage") && ++writes > 0 ? WebAnswer.Of("{}", 401) : null;
        One.Level = 5;
        Assert.Equal((4, 2), (Uploaded(), writes));
    }

    [Fact]
    public void A_refused_write_goes_out_again_and_so_does_a_change_made_on_the_way()
    {
        One.Start().Level = 4;
        Refuse("PUT", "/storage");
        Assert.Equal(0, Uploaded());
        Assert.DoesNotContain(One.Log, line => line.Contains("End save progress"));

        Server.Interference = null;
        One.Log.Clear();
        One.Do<ICloudSaveService>(async cloud =>
        {
            var saving = cloud.SaveProgress();
            await One.Game.World.Waits.Until(() => One.Log.Exists(static line => line.Contains("Start save progress")));
            One.Level = 5;
            await saving;
        });
        Assert.Equal(4, CloudLevel);
        Assert.Equal(5, Uploaded());
    }

    [Fact]
    public void A_save_that_is_asked_for_while_another_is_on_its_way_follows_it()
    {
        One.Start().Level = 4;
        One.Do<ICloudSaveService>(async cloud =>
        {
            var saving = cloud.SaveProgress();
            await One.Game.World.Waits.Until(() => One.Log.Exists(static line => line.Contains("Start save progress")));
            One.Level = 5;
            await cloud.SaveProgress();
            await saving;
        });

        Assert.Equal(5, CloudLevel);
    }

    [Theory]
    [InlineData("slow", 1, 2)]
    [InlineData("slow", 80, 80)]
    [InlineData("unread", 1, 2)]
    [InlineData("unread", 80, 80)]
    public void A_start_without_the_cloud_never_writes_over_more(string trouble, int inCloud, int expected)
    {
        One.Start().Level = inCloud;
        One.Upload();
        if (trouble == "unread")
            Refuse("POST", "/storage");

        Other.Start(world => world.Network.Slowness = request => trouble == "slow" && Is(request, "POST", "/authenticate/device") ? 7 : 0);
        if (trouble == "slow")
        {
            Assert.InRange(Other.Game.World.Clock.Time, 5, 6);
            Assert.Null(Other.UserId);
            Other.Game.PlayUntil("nakama_token");
        }
        Server.Interference = null;
        Other.WinFirstLevel();

        Assert.Equal((2, expected), (Other.Level, CloudLevel));
        Assert.Equal(expected, Other.Upload().Start().Level);
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(503, "")]
    [InlineData(200, "<html>Welcome to our hotel</html>")]
    [InlineData(200, "[1, 2]")]
    [InlineData(200, """{"token":"a.b.c","objects":[{"collection":"battle_collcetion","value":"{"}]}""")]
    public void Whatever_the_server_answers_the_game_plays_with_its_own_progress(int status, string answer)
    {
        One.Start().Level = 3;
        Server.Interference = _ => status == 0 ? WebAnswer.Failed("Connection refused") : WebAnswer.Of(answer, status);

        One.Start().Game.PlayUntil("enters ZorvelPreLevelState");

        Assert.Equal(3, One.Upload().Level);
    }

    [Theory]
    [InlineData("slow")]
    [InlineData("unread")]
    public void A_new_game_begun_without_the_cloud_costs_no_old_one_whatever_was_paid_in_it(string trouble)
    {
        AtHome(One).Level = 40;
        One.Upload();
        var gems = Bought(One).Gems;
        if (trouble == "unread")
            Refuse("POST", "/storage");
        Other.Start(world => world.Network.Slowness = request => trouble == "slow" && Is(request, "POST", "/authenticate/device") ? 7 : 0);
        Other.Game.PlayUntil("enters ZorvelGameLoopState");
        Server.Interference = null;
        Other.Game.LoseAttempt();
        var before = Bought(Other);

        Buy(Other, "gems_3");
        Assert.Equal((1, 40), (Other.Level, CloudLevel));
        var paid = Bought(Other);

        Assert.Equal((40, paid.Spent, gems + paid.Gems - before.Gems), (AtHome(Other).Level, Bought(Other).Spent, Bought(Other).Gems));
    }

    /// <summary>It is the games account's, or the operator has moved the device there.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_save_whose_account_was_deleted_costs_the_next_account_nothing_whatever_was_paid_in_it(bool isMoved)
    {
        One.GamesAccount = "";
        AtHome(Other).Level = 80;
        Buy(Other, "boss_keys_1");
        Other.Upload();
        AtHome(One).Level = 12;
        Buy(One, "gems_3");
        Assert.True(Bought(One).Spent > Bought(Other).Spent);
        var both = Bought(One).Spent + Bought(Other).Spent;
        Server.State.Accounts.RemoveAll(account => account.Id == One.UserId);
        if (isMoved)
        {
            Server.State.Accounts[0].Identities.Add($"device:{One.Game.Get<DeviceIdService>().GetId}");
            One.Level = 13;
            One.Upload();
        }
        else
        {
            One.Game.World.Storage.Delete(DeviceIdAuthorization.SessionKey);
            One.GamesAccount = "ada";
        }

        AtHome(One);

        Assert.Equal((80, both), (One.Level, Bought(One).Spent));
    }

    [Theory]
    [InlineData(5, 7)]
    [InlineData(6, 8)]
    public void A_section_that_was_lost_here_comes_back_from_the_cloud(int level, int backpack)
    {
        AtHome(One).Level = 5;
        One.Change<ICurrencyProgress>(static purse => purse.Model.Hard = 2265);
        One.Change<IHeroProgress>(static hero => hero.Model.BackpackLevel = 7);
        One.Upload();
        One.Change<IHeroProgress>(static hero => hero.Model.BackpackLevel = 8);
        One.Level = level;
        One.Game.World.Storage.Set("Currency", "{");
        Refuse("POST", "/storage");
        AtHome(One);
        Server.Interference = null;
        Assert.NotEqual(2265, Bought(One).Gems);

        AtHome(One.Upload());

        Assert.Equal((level, 2265, backpack), (One.Level, Bought(One).Gems, One.Game.Get<IHeroProgress>().BackpackLevel));
    }

    /// <summary>A newer version may have written there.</summary>
    [Fact]
    public void An_item_that_only_the_cloud_knows_costs_no_other_and_is_written_back()
    {
        One.Start().Level = 9;
        One.Change<IHeroProgress>(static hero => hero.Model.BackpackLevel = 7);
        One.Upload();
        EditCloud("hero_collcetion/hero_key", static hero => ((JArray)hero["Stuff"]!).Add(new JObject { ["stuffType"] = 9, ["levelNum"] = 5 }));

        Other.Start().Level = 10;
        Other.Upload();

        Assert.Equal(7, Other.Game.Get<IHeroProgress>().BackpackLevel);
        Assert.Contains("\"stuffType\":9", Server.State.Accounts[0].Objects["hero_collcetion/hero_key"]);
        Assert.DoesNotContain(Other.Log, static line => line.Contains("[Error"));
    }

    [Theory]
    [InlineData(39, 40)]
    [InlineData(2, 5)]
    public void An_odd_level_number_in_the_cloud_counts_as_what_was_won_and_keeps_nobody_from_saving(int won, int expected)
    {
        One.Start().Level = 5;
        One.Upload();
        EditCloud("battle_collcetion/battle_key", battle => (battle["LevelIndex"], battle["LevelShowNumber"]) = (won, 1.5));

        One.Upload();
        Other.Start();

        Assert.Equal(expected, Other.Level);
    }

    /// <summary>A second device that began without a connection would lose to a fresh save.</summary>
    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(1, 0, true)]
    [InlineData(0, 4.99, true)]
    public void An_account_that_holds_nothing_gets_at_the_next_start_what_is_worth_keeping(int stage, decimal paid, bool isSent)
    {
        One.Start();
        One.Change<IBattleProgress>(battle => battle.Model.GeneralProgressData.maxReachedLogicalStage = stage);
        One.Change<IShopProgress>(shop => shop.Model.PurchasesTotalAmount = paid);

        One.Start();

        Assert.Equal(isSent, Server.State.Accounts[0].Objects.Count > 0);
    }

    /// <param name="reached">On the first server, by another device.</param>
    /// <param name="isOlder">The save comes from a version that noted no server, but that another account was met.</param>
    [Theory]
    [InlineData(5, false, 5, 7)]
    [InlineData(5, true, 5, 7)]
    [InlineData(6, false, 6, 2)]
    public void Between_two_servers_nothing_is_lost_that_was_earned_since_the_last_won_level(int reached, bool isOlder, int level, int backpack)
    {
        One.Start().Level = 5;
        One.Upload();
        StartOn(SecondAddress);
        One.Upload();
        One.Change<IHeroProgress>(static hero => hero.Model.BackpackLevel = 6);
        One.Change<IShopProgress>(static shop => shop.Model.PurchasesTotalAmount = 50);
        if (isOlder)
        {
            One.Game.World.Storage.Delete("ComparedServer");
            One.Game.World.Storage.Set("UncomparedSave", "");
        }
        EditCloud("battle_collcetion/battle_key", battle => battle["LevelShowNumber"] = reached);

        StartOn(null);
        One.Change<IHeroProgress>(static hero => hero.Model.BackpackLevel++);
        StartOn(SecondAddress);

        Assert.Equal((level, backpack), (One.Level, One.Game.Get<IHeroProgress>().BackpackLevel));
    }

    [Fact]
    public void An_old_copy_that_took_a_lost_save_s_place_costs_no_newer_one_on_another_server()
    {
        One.Start().Level = 5;
        One.Upload();
        StartOn(SecondAddress);
        One.Change<IHeroProgress>(static hero => hero.Model.BackpackLevel = 6);
        One.Upload();
        One.LoseSave();

        StartOn(null);
        StartOn(null);
        Assert.Equal((5, 1), (One.Level, One.Game.Get<IHeroProgress>().BackpackLevel));
        StartOn(SecondAddress);

        Assert.Equal((5, 6), (One.Level, One.Game.Get<IHeroProgress>().BackpackLevel));
    }

    [Fact]
    public void Deleted_progress_leaves_the_account_empty()
    {
        One.Start().Level = 4;
        Assert.Equal(4, Uploaded());
        Server.State.Accounts[0].Objects.Remove("boss_collcetion/boos_key");

        One.Do<NakamaProgressService>(static progress => progress.DeleteProgress());

        Assert.Empty(Server.State.Accounts[0].Objects);
    }

    private static Device AtHome(Device device)
    {
        device.Start().Game.PlayUntil("enters ZorvelPreLevelState");
        device.Game.Play(1.5f);
        return device;
    }

    /// <param name="server">None for the first.</param>
    private void StartOn(Uri? server)
    {
        One.Address = server;
        One.Start(world => world.Network.Route("https://other.example/", request => _second.Answer(request, world.Clock.UtcNow)));
    }

    private static void Buy(Device device, string product)
    {
        ((LocalStore)device.Game.Get<IPlatformStore>()).Answer = StoreAnswer.Yes;
        device.Game.Get<ShopServiceHandler>().BuyProduct(product, PurchaseConst.SHOP_WINDOW, isForcedOpened: false).Forget();
        device.Game.PlayUntil($"Store closed {product}");
        device.Game.Play(1);
    }

    private static (decimal Spent, long Gems, long Keys, bool HasNoAds) Bought(Device device)
    {
        var (shop, purse) = (device.Game.Get<IShopProgress>().Model, device.Game.Get<ICurrencyProgress>().Model);
        return (shop.PurchasesTotalAmount, purse.Hard, purse.BossKey, shop.NoAdsBaseData.IsBought || shop.NoAdsPremiumData.IsBought);
    }

    private void EditCloud(string place, Action<JObject> edit)
    {
        var section = JObject.Parse(Server.State.Accounts[0].Objects[place]);
        edit(section);
        Server.State.Accounts[0].Objects[place] = section.ToString();
    }

    private int Uploaded()
    {
        One.Upload();
        return CloudLevel;
    }
}
