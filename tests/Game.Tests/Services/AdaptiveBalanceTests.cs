using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Services.Levels;

namespace Zorvel.Tests.Services;

public sealed class AdaptiveBalanceTests : IDisposable
{
    private readonly ServiceBench _bench = new();

    public AdaptiveBalanceTests()
    {
        _bench.Kit.GameConfig["game_config"] = """{"AdaptiveBalanceEnabled":1}""";
        var balance = _bench.Config.AdaptiveBalanceConfig;
        balance.AdaptiveBalanceParamConfig = new()
        {
            InitialComplexityCoef = 1, ComplicatedCoef = 0.05f, MinCorrectCoefValue = 0.85f, MaxCorrectCoefValue = 1.12f,
            BlockStartAttack = 100, PlayerInfluenceAttack = 1,
        };
        balance.AdaptiveCorrectCoefConfig.AdaptiveCorrectCoefData = [new() { CorrectPlaceType = CorrectPlaceType.Stage, CoefValue = 0.1f, Divider = 2 }];
        balance.AdaptiveBalancePurchaseCoefConfig.AdaptiveBalancePurchaseCoefData =
            [new() { Cost = 0, Coef = 0.02f, LevelsCount = 3 }, new() { Cost = 5, Coef = 0.01f, LevelsCount = 1 }, new() { Cost = 20, Coef = 0.005f, LevelsCount = 10 }];
        balance.StagesAdaptiveAtkConfig.StagesAdaptiveAtkData = [new() { Stage = 1 }];
        _bench.Config.UpgradeBlocksConfig.Data = [new()];
        _bench.Start();
    }

    private AdaptiveBalanceData Data => _bench.Get<ICommonProgress>().Model.AdaptiveBalanceData;

    public void Dispose() => _bench.Dispose();

    [Fact]
    public void Enemies_grow_with_won_levels_up_to_a_limit_and_bend_to_lost_attempts()
    {
        var balance = _bench.Get<IAdaptiveBalanceService>();
        Assert.Equal(1, balance.GetEnemyHpMultiplier(1, 0));
        _bench.Fail(0);
        Assert.Equal(1, balance.GetEnemyHpMultiplier(1, 0));
        _bench.Fail(0);
        Assert.Equal(1.1f, balance.GetEnemyHpMultiplier(1, 0), 1e-5f);

        Assert.Equal([1.05f, 1.1f, 1.12f], Enumerable.Range(0, 3).Select(_ => Win()), (a, b) => MathF.Abs(a - b) < 1e-5f);
        Assert.Empty(Data.StageAttemptsCount);
    }

    [Fact]
    public void A_purchase_makes_the_next_upgrade_count_once_and_runs_out()
    {
        Data.CommonCoef = 1;
        _bench.Buy(10);
        _bench.Get<SlotService>().UpgradeSlotSingle(PlayerStuffType.Weapon, isDebug: true);
        Assert.Equal(0.85f, Data.CommonCoef);
        _bench.Get<SlotService>().UpgradeSlotSingle(PlayerStuffType.Weapon, isDebug: true);
        Assert.Equal(0.85f, Data.CommonCoef);

        Assert.Equal(0.86f, Win(), 1e-5f);
        Assert.Equal(0.91f, Win(), 1e-5f);
    }

    [Fact]
    public void A_weapon_level_counts_as_an_upgrade()
    {
        (Data.CommonCoef, Data.PurchaseCoef) = (1, 0.5f);

        _bench.Get<WeaponLevelingService>().SetGlobalWeaponLevel(WeaponType.Saw, 2);

        Assert.Equal((1, 0.85f), (Data.WeaponUpgradeCount, Data.CommonCoef));
    }

    [Fact]
    public void A_purchase_whose_price_is_no_longer_in_the_table_has_run_out()
    {
        (Data.CommonCoef, Data.PurchaseCoef) = (1, 0.5f);

        Assert.Equal(1.05f, Win(), 1e-5f);
        Assert.Equal(0, Data.PurchaseCoef);
    }

    [Fact]
    public void A_listener_that_fails_keeps_nobody_from_winning()
    {
        var levels = _bench.Get<LevelCompleteService>();
        var heard = 0;
        levels.OnLevelCompleted += () => throw new InvalidOperationException();
        levels.OnLevelCompleted += () => heard++;

        levels.OnLevelCompletedInvoke();

        Assert.Equal(1, heard);
    }

    private float Win()
    {
        _bench.Get<LevelCompleteService>().OnLevelCompletedInvoke();
        return Data.CommonCoef;
    }
}
