/*
 * Pins how coins are earned during a level from killed enemies, damaged towers and boss hits, and
 * how an attempt's coins are saved and reset. The enemy and boss tests go through
 * InLevelCoinsService, whose coins fly first and count only once the bench lands them. The tower
 * tests call InLevelCoinsForTowerDamage directly; it keeps unpaid damage between calls, so the
 * order of hits matters.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Services.Currencies;

namespace Zorvel.Tests.Services;

public class InLevelCoinsTests
{
    [Fact]
    public void A_killed_enemy_pays_by_level_and_stage_when_its_coin_lands()
    {
        using var bench = new ServiceBench().Start();
        bench.Get<GeneralProgressService>().LevelShowNumber = 3;
        bench.Config.SoftCurrencyEnemyConfig.UpCoefForRegularEnemy = 2;
        bench.Config.SoftCurrencyEnemyConfig.LockEnemyGoldProgressLevel = 5;
        bench.Config.SoftCurrencyMultiplyConfig.StageRewards = new() { [0] = 1, [1] = 1.5f };
        bench.CurrentStageIndex = 1;
        var coins = bench.Get<InLevelCoinsService>();

        // A start cost of 0.5 launches no coin at all. A cost of 2 does, yet the attempt stays at
        // 0 until LandAll runs the landing callback.
        coins.SpawnCoinForEnemy(default, Enemy(0.5f));
        Assert.Empty(bench.Flights);
        coins.SpawnCoinForEnemy(default, Enemy(2));
        Assert.Equal(0, coins.CoinsInCurrentAttempt);
        bench.LandAll();

        Assert.Equal(24, coins.CoinsInCurrentAttempt);
    }

    [Fact]
    public void Damage_to_a_tower_is_carried_until_it_pays()
    {
        using var bench = new ServiceBench();
        bench.Config.SoftCurrencyTowerConfig.TowerCalculationsType = TowerHealthDamageCalculationsType.Value;
        bench.Config.SoftCurrencyTowerConfig.RequiredEnemyTowerDamageToSpawnCoin = 100;
        var tower = new InLevelCoinsForTowerDamage(bench.Config);

        // Four hits of 30 make 120, which pays one coin and leaves 20 over.
        Assert.Equal([0, 0, 0, 1], Hits(tower, 30, 30, 30, 30));
        tower.Reset();
        // 250 pays 2 and carries 50; 49 brings it to 99, and 1 more to 100. Had Reset kept the
        // earlier 20, the second hit would already have paid.
        Assert.Equal([2, 0, 1], Hits(tower, 250, 49, 1));
        bench.Config.SoftCurrencyTowerConfig.RequiredEnemyTowerDamageToSpawnCoin = 0;
        // A threshold of zero pays nothing, whatever the damage.
        Assert.Equal([0], Hits(tower, 250));
    }

    [Fact]
    public void A_tower_pays_by_the_shares_of_its_health_that_its_stage_names()
    {
        using var bench = new ServiceBench();
        var tower = new InLevelCoinsForTowerDamage(bench.Config);

        // With no health shares configured, each hit pays one coin.
        Assert.Equal([1, 1], Hits(tower, 1, 1));
        bench.Config.SoftCurrencyTowerConfig.TowerHealthForCoins =
            [new() { StageIndex = 0, HealthPercent = 0.1f, CoinsCount = 2 }, new() { StageIndex = 1, HealthPercent = 0.5f, CoinsCount = 7 }];
        // A tenth of 1000 health is 100, so 60 pays nothing and 120 pays 2, carrying 20 onwards.
        Assert.Equal([0, 2], Hits(tower, 60, 60));
        // Stage 5 has no entry and takes that of stage 1: half of 1000 is 500, reached only
        // because the carried 20 joins the 480.
        Assert.Equal(7, tower.Resolve(480, fullHealth: 1000, stage: 5));
    }

    [Fact]
    public void A_weapon_pays_for_every_few_hits_on_a_boss_however_strong_they_are()
    {
        using var bench = new ServiceBench(GameMode.Boss).Start();
        bench.Config.SoftCurrencyBossConfig.SawSteps = [1, 4];
        bench.Config.SoftCurrencyBossConfig.SawCoinsForBossDamage = 3;
        var coins = bench.Get<InLevelCoinsService>();

        // A saw of level 1 uses the step at index 1, which is 4, so seven hits pay 3 coins once.
        // The later damage of 1000 names no weapon and adds nothing.
        for (var hit = 0; hit < 7; hit++)
        {
            coins.SpawnCoinForBossDamaged(new WeaponDamageData(WeaponType.Saw, DamageType.DirectHit)
            {
                Damage = 50, WeaponData = new WeaponData { weaponType = WeaponType.Saw, level = 1 },
            });
        }
        coins.SpawnCoinForBossDamaged(new EnemyDamageData(1000));
        bench.LandAll();

        Assert.Equal(3, coins.CoinsInCurrentAttempt);
    }

    [Fact]
    public void A_lost_attempt_keeps_its_coins_to_show_and_its_best_to_remember()
    {
        using var bench = new ServiceBench().Start();
        var coins = bench.Get<InLevelCoinsService>();
        foreach (var earned in new[] { 30, 20 })
        {
            // The fraction is dropped, not rounded: 30.9 counts as 30. Saving has to come before
            // the reset, which clears both the attempt and the saved amount but leaves the best
            // and the total.
            coins.AddCoinsInCurrentAttempt(earned + 0.9f, false);
            coins.SaveCoinsInCurrentAttempt();
            coins.RefreshTotalAmount();
            Assert.Equal(earned, coins.SavedCoinsAmountToGiveOut);
            coins.ResetCoinsInCurrentAttempt();
        }

        Assert.Equal((0, 0), (coins.CoinsInCurrentAttempt, coins.SavedCoinsAmountToGiveOut));
        Assert.Equal((30, 50), (coins.MaxAmountEarnedInLevel, coins.TotalCoinsEarnedInLevel));
    }

    /// <summary>
    /// Resolves the hits strictly in the order given, because each call changes what the tower
    /// carries into the next.
    /// </summary>
    private static int[] Hits(InLevelCoinsForTowerDamage tower, params float[] damages) =>
        [.. damages.Select(damage => tower.Resolve(damage, fullHealth: 1000, stage: 0))];

    private static EnemyConfig Enemy(float startCost) => new() { EnemyPrefab = null!, EnemyParameters = new() { StartCost = startCost } };
}
