/*
 * Pins the way of a reward from its description to the player: RewardsCreator draws a concrete
 * bundle, GlobalRewardsService hands a bundle out, and CollectablesResolverService claims the
 * contents of a letter. Results are read back from the currency, design and progress services of
 * the same bench, which works because the container gives the test the same instances that the
 * rewards went to. Two further tests cover a stepping currency amount and the first outfit of a
 * hero.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Rewards;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services.Currencies;

namespace Zorvel.Tests.Services;

public class RewardTests
{
    [Fact]
    public void A_description_becomes_a_bundle_with_nothing_left_to_chance()
    {
        using var bench = new ServiceBench();
        var creator = bench.Get<RewardsCreator>();

        // Each range has equal ends, which fixes the amounts and leaves only the kinds to chance.
        // The range from 0 to 0 checks that an entry may yield nothing.
        var rewards = creator.CreateRewards(
        [
            new ItemReward { StuffRewards = [new() { stuffType = PlayerStuffType.Weapon, rarityIndex = 2 }] },
            new CurrencyReward { CurrencyType = CurrencyType.Coins, Count = 50 },
            new ItemRewardWithCount { StuffRewards = [new() { stuffType = PlayerStuffType.Booster, Count = new(2, 2) }, new() { Count = new(0, 0) }] },
            new ItemDesignRewardRandomRange { ItemDesignsRange = new(3, 3) },
            new WeaponLevelingDetailsRewardRandom { weaponLevelingDetailsRange = new(5, 5) },
        ])!;

        // An empty description gives null instead of an empty bundle, so callers have to check for
        // it.
        Assert.Null(creator.CreateRewards([]));
        Assert.Equal(50, Assert.Single(rewards.CurrencyRewards).Count);
        // Items given with a count come before plain ones, though they were described later, and a
        // count of 2 becomes two separate items.
        Assert.Equal(
            [(PlayerStuffType.Booster, 1), (PlayerStuffType.Booster, 1), (PlayerStuffType.Weapon, 2)],
            rewards.PlayerStuffDatas.Select(item => (item.stuffType, item.rarityIndex)));
        // A range of 3 makes three records, one for each draw, not one record with a count of 3.
        Assert.Equal((3, 5), (rewards.ItemDesignRewards.Count, rewards.WeaponLevelingDetailsRewards.Count));
        Assert.All(rewards.WeaponLevelingDetailsRewards, reward => Assert.NotEqual(WeaponType.None, reward.weaponType));
    }

    [Fact]
    public void Drawn_designs_are_of_the_four_kinds_that_a_slot_can_spend()
    {
        using var bench = new ServiceBench();

        // With four equally likely kinds, the chance that 200 draws miss one of them is about 4 in
        // 10^25, so the test does not depend on luck.
        var rewards = bench.Get<RewardsCreator>().CreateRewards([new ItemDesignRewardRandomRange { ItemDesignsRange = new(200, 200) }])!;

        // Order sorts by enum value because draws come in random order; the expected list has to
        // follow the enum too.
        Assert.Equal(
            [PlayerStuffType.Weapon, PlayerStuffType.Booster, PlayerStuffType.TopClothes, PlayerStuffType.BodyClothes],
            rewards.ItemDesignRewards.Select(design => design.StuffType).Distinct().Order());
    }

    [Fact]
    public void A_bundle_reaches_the_player_with_its_place()
    {
        using var bench = new ServiceBench(GameMode.Boss);

        bench.Get<GlobalRewardsService>().ApplyReward(new()
        {
            CurrencyRewards = [new() { CurrencyType = CurrencyType.Coins, Count = 100 }, new() { CurrencyType = CurrencyType.Gears, Count = 2 }],
            ItemDesignRewards = [new() { StuffType = PlayerStuffType.TopClothes, Count = 4 }],
            WeaponLevelingDetailsRewards = [new() { weaponType = WeaponType.Saw, count = 5 }, new() { weaponType = WeaponType.Saw, count = 1 }],
            PlayerStuffDatas = [new()],
            AvatarRewards = [new() { AvatarId = "crown" }],
        }, "chest_reward");

        // Only the coins are tracked; gears, designs, details, items and avatars send no event.
        Assert.Equal(["soft_income"], bench.Kit.Tracked.Select(tracked => tracked.Name));
        // The mode is appended to the place that the caller names, so the same chest can be told
        // apart between modes.
        Assert.Equal("chest_reward_boss", bench.Kit.Tracked[0].Parameters[2]);
        Assert.Equal((100L, 2L), (bench.Get<GeneralCoinsService>().Amount, bench.Get<GearsCurrencyService>().Amount));
        // The two saw rewards add up: 5 + 1 = 6.
        Assert.Equal((4, 6), (bench.Get<StuffDesignsService>().GetAmount(PlayerStuffType.TopClothes), bench.Get<WeaponDetailsCurrencyService>().GetDetailsCount(WeaponType.Saw)));
        Assert.Single(bench.Get<IHeroProgress>().Model.Stuff);
        Assert.True(bench.Get<ICommonProgress>().IsAvatarIsOpen("crown"));
    }

    [Fact]
    public void Every_thing_in_a_letter_is_known()
    {
        using var bench = new ServiceBench();
        bench.Kit.GameConfig["shop_products_config"] = """{"Products":[{}]}""";
        var errors = new List<string>();
        // Collects each written log line, whatever its severity, so even a harmless message makes
        // the test fail. It is attached before the resolver is fetched, to catch lines from its
        // construction too.
        bench.World.Log.Written += line => errors.Add(line.Text);
        var letters = bench.Get<CollectablesResolverService>();

        // Walks the whole enum, so a kind added without a branch in the resolver is caught here.
        foreach (var type in Enum.GetValues<CollectableType>())
            letters.Claim(new() { Type = type, Count = 3 });

        Assert.Empty(errors);
        Assert.Equal(3, bench.Get<StuffDesignsService>().GetAmount(PlayerStuffType.BodyClothes));
        Assert.Equal((3, 3), (bench.Get<WeaponDetailsCurrencyService>().GetDetailsCount(WeaponType.Saw), bench.Get<WeaponDetailsCurrencyService>().GetDetailsCount(WeaponType.PlasmaGun)));
        // Fuel differs from the others: a claim of 3 leaves an amount of 2.
        Assert.Equal(2, bench.Get<FuelCurrencyService>().Amount);
        // An undefined kind is reported in the log and does not throw.
        letters.Claim(new() { Type = (CollectableType)99 });
        Assert.Contains("Unknown collectable type: 99", Assert.Single(errors));
    }

    [Fact]
    public void An_amount_that_steps_goes_on_where_the_device_left_it()
    {
        using var world = new World();
        var reward = new CurrencySequenceReward { Id = "daily", Count = [10, 20, 30] };

        // Each GetCount moves the stored counter on. The counter itself is not wrapped: the fourth
        // call reads index 3 % 3 = 0 and pays 10 again, and 4 is stored. The sequence is lazy, so
        // the calls run inside the assertion.
        Assert.Equal([10, 20, 30, 10], Enumerable.Range(0, 4).Select(_ => reward.GetCount(world.Storage)));
        Assert.Equal(4, world.Storage.GetInt("CurrencySequenceRewardIndexation_daily"));
    }

    [Fact]
    public void A_new_hero_is_dressed_once()
    {
        using var bench = new ServiceBench().Start();
        var equipment = bench.Get<PlayerStuffService>();

        // A repeated Initialize must not dress the hero again.
        equipment.Initialize();

        Assert.Equal(4, equipment.GetAppliedStuffList().Count);
        // Looking up a list by the number of its kind relies on the bench keeping the lists in
        // enum order.
        Assert.All(equipment.GetAllStuffInStock(), item => Assert.Same(bench.Equipment.Lists[(int)item.stuffType].Configs[0], item.Config));
    }
}
