using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Meta.Migration;
using Zorvel.Meta.Profile;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Tests.Services;

namespace Zorvel.Tests.Meta;

public sealed class ProfileTests : IDisposable
{
    private readonly ServiceBench _bench = new();
    private readonly List<(PlaceType, int, int)> _levelUps = [];

    /// <summary>The levels take 30, 60, 90 and so on.</summary>
    public ProfileTests()
    {
        _bench.Kit.GameConfig["game_config"] = """{"ExpEnabled":1}""";
        Tables.LevelUpCoefConfig.Data = [new(), new() { Q_Step = 1, T_Step = 1, BaseValue = 30, RoundCoef = 10 }];
        Tables.LevelExpConfig.Data = [.. Enum.GetValues<PlaceType>().Select(static place => new ProfileLevelExpData { PlaceType = place, ExpCount = (int)place })];
        Tables.RewardsCycleConfig.Data = [new() { PackNumber = 1, ContainsGems = true }, new() { PackNumber = 2, ContainsDust = true, ContainsDraft = true }];
        Tables.RewardsConfig.Data =
        [
            .. new[] { CurrencyType.HardCurrency, CurrencyType.Dust, CurrencyType.BossKey, CurrencyType.GunDetails }
                .Select(static kind => new ProfileRewardsData { CurrencyType = kind, BaseValue = 1, Coef = 1 }),
        ];
        _bench.Start();
        Profile.OnProfileLevelUp += (place, from, to) => _levelUps.Add((place, from, to));
    }

    private ProfileConfig Tables => _bench.Config.ProfileConfig;

    private ProfileService Profile => _bench.Get<ProfileService>();

    private PlayerService Player => _bench.Get<PlayerService>();

    private ProfileData Saved => _bench.Get<ICommonProgress>().Model.ProfileData;

    public void Dispose() => _bench.Dispose();

    [Theory]
    [InlineData(30, 1, 30)]
    [InlineData(31, 2, 1)]
    [InlineData(185, 4, 5)]
    public void A_level_ends_with_the_first_point_beyond_it_and_several_are_told_at_once(int added, int level, int left)
    {
        Assert.Equal(added, Profile.AddExp(PlaceType.Offer, added));

        Assert.Equal((level, left), (Saved.ProfileLevel, Saved.ExpCount));
        Assert.Equal(level == 1 ? [] : [(PlaceType.Offer, 1, level)], _levelUps);
    }

    [Theory]
    [InlineData(PlaceType.Level, 5 * 3)]
    [InlineData(PlaceType.Stage_5, 13 * 3)]
    [InlineData(PlaceType.Boss, 1 * 2)]
    [InlineData(PlaceType.Portal, 8 * 5)]
    public void A_source_grows_with_the_counter_that_belongs_to_it(PlaceType place, int exp)
    {
        Tables.LevelExpConfig.Data.ForEach(static source => source.BaseCoef = 0.5f);
        var progress = _bench.Get<GeneralProgressService>();
        (Saved.ProfileLevel, progress.LevelShowNumber, progress.BossLevelIndex) = (15, 25, 3);

        Assert.Equal(exp, Profile.GetExpForPlace(place));
    }

    [Fact]
    public void Stages_bring_experience_and_only_that_of_battles_is_shown_afterwards_once()
    {
        _bench.Complete(1);
        _bench.Complete(5);
        Profile.AddExp(PlaceType.Daily);

        Assert.Equal(10 + 9 + 4, Saved.ExpCount);
        Assert.Equal((10 + 9, 0), (Profile.GetExpToShowAfterLevel(), Profile.GetExpToShowAfterLevel()));
    }

    [Theory]
    [InlineData(7, 7, 7, 0, "")]
    [InlineData(7, 8, 7, 0, "")]
    [InlineData(9, 12, 9 + 11, 10, "face 6")]
    [InlineData(30, 31, 0, 30, "face 8")]
    [InlineData(40, 41, 0, 40, "")]
    public void The_levels_that_are_left_pay_their_packs_and_every_tenth_a_face(int from, int to, int gems, int dust, string avatar)
    {
        var rewards = Profile.GetRewards(from, to);

        Assert.Equal((gems, dust, dust), (Count(rewards, CurrencyType.HardCurrency), Count(rewards, CurrencyType.Dust), rewards.ItemDesignRewards.Sum(static design => design.Count)));
        Assert.Equal(avatar, string.Concat(rewards.AvatarRewards.Select(static reward => reward.AvatarId)));
    }

    [Fact]
    public void A_threshold_of_nothing_ends_and_huge_numbers_stop_at_the_largest()
    {
        Tables.LevelUpCoefConfig.Data = [new()];
        Profile.AddExp(PlaceType.Debug, 5);
        Assert.Equal((5, 1), (Saved.ProfileLevel, Saved.ExpCount));

        Tables.LevelUpCoefConfig.Data = [new() { Q_Step = 1.02f, T_Step = 1, BaseValue = 100, RoundCoef = 1 }];
        Saved.ProfileLevel = 5000;
        Profile.AddExp(PlaceType.Debug, int.MaxValue);
        Assert.Equal((5000, int.MaxValue, int.MaxValue), (Saved.ProfileLevel, Saved.ExpCount, Profile.GetExpForLevelUp()));
    }

    [Fact]
    public void Switched_off_nothing_is_added_or_migrated()
    {
        using var bench = new ServiceBench().Start();
        var (profile, saved) = (bench.Get<ProfileService>(), bench.Get<ICommonProgress>().Model.ProfileData);
        bench.Get<GeneralProgressService>().LevelIndex = 10;
        bench.Complete(0);

        Assert.Null(bench.Container.Create<ExpMigrationRule>().TryMigrate());
        Assert.Equal((0, 0, 0, false), (profile.AddExp(PlaceType.Offer, 99), profile.GetExpForLevelUp(), saved.ExpCount, saved.IsProfileMigrated));
    }

    [Theory]
    [InlineData(10, 3, 1)]
    [InlineData(29, 4, 1)]
    [InlineData(30, 5, 2)]
    public void An_old_save_gets_its_level_and_one_gift(int wonLevels, int level, int steps)
    {
        var gift = Migrate(wonLevels)!.Rewards;

        Assert.Equal((level, 0), (Saved.ProfileLevel, Saved.ExpCount));
        Assert.Equal((level, steps * level, steps * level), (Count(gift, CurrencyType.BossKey), Count(gift, CurrencyType.HardCurrency), gift.ItemDesignRewards.Single().Count));
        Assert.Empty(_levelUps);
        Assert.Null(Migrate(wonLevels));
    }

    [Fact]
    public void The_designs_of_a_gift_are_of_a_kind_that_a_slot_can_spend()
    {
        var kinds = Enumerable.Range(0, 60).Select(_ =>
        {
            Saved.IsProfileMigrated = false;
            return Migrate(10)!.Rewards.ItemDesignRewards[0].StuffType;
        });

        Assert.Equal(Enum.GetValues<PlayerStuffType>().Except([PlayerStuffType.Random]), kinds.Distinct().Order());
    }

    [Theory]
    [InlineData(null, null, "Player", false)]
    [InlineData(null, "Pan", "Pan", true)]
    [InlineData("Mine", "Pan", "Mine", true)]
    [InlineData(null, "<b>A\nB</b> and very much more", "<b>AB</b> and ve", true)]
    public void At_the_start_a_name_of_ones_own_wins_and_that_of_the_server_is_cut_to_one_short_line(string? own, string? onServer, string name, bool isRenamed)
    {
        (Saved.Name, _bench.NameOnServer) = (own, onServer);

        Player.Initialize();

        Assert.Equal((name, isRenamed), (Player.DisplayName, Saved.WasRenamed));
        Assert.True(Player.IsAvatarChosen("face 1"));
        Assert.Equal(5, Enumerable.Range(0, 8).Count(index => Player.GetOpenedAvatarConfig(index) != null));
    }

    [Theory]
    [InlineData(1, 1.5f)]
    [InlineData(7, 1.5f)]
    public void A_stage_beyond_the_multipliers_keeps_the_last(int stage, float multiplier)
    {
        var service = _bench.Get<SoftCurrencyMultiplyService>();
        Assert.Equal(1, service.GetMultiplier(stage));

        _bench.Config.SoftCurrencyMultiplyConfig.StageRewards = new() { [0] = 1, [1] = 1.5f };
        Assert.Equal(multiplier, service.GetMultiplier(stage));
    }

    private static int Count(RewardData rewards, CurrencyType kind) => rewards.CurrencyRewards.SingleOrDefault(reward => reward.CurrencyType == kind)?.Count ?? 0;

    private Compensation? Migrate(int wonLevels)
    {
        Tables.LevelExpConfig.Data.Find(static source => source.PlaceType == PlaceType.MigrationExp)!.ExpCount = 10;
        Tables.LevelExpConfig.Data.Find(static source => source.PlaceType == PlaceType.MigrationReward)!.ExpCount = 5;
        _bench.Get<GeneralProgressService>().LevelIndex = wonLevels;
        return _bench.Container.Create<ExpMigrationRule>().TryMigrate();
    }
}
