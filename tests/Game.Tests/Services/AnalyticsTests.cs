using Newtonsoft.Json.Linq;
using Zorvel.Data;
using Zorvel.Framework.Builds;
using Zorvel.Progress;
using Zorvel.Services.Analytics;
using Zorvel.Services.Analytics.Contexts;
using Zorvel.Services.Currencies;

namespace Zorvel.Tests.Services;

public class AnalyticsTests
{
    [Fact]
    public void After_a_failed_stage_no_stage_is_told_until_the_next_level()
    {
        using var bench = new ServiceBench();
        var analytics = bench.Get<AnalyticsService>();

        analytics.LevelName = "N";
        analytics.LevelStarted();
        analytics.ChunkStarted(2);
        analytics.ChunkFailed();
        analytics.ChunkCompleted();
        analytics.ChunkStarted(0);
        analytics.SoftIncome(3_000_000_000, 1, "x");
        analytics.LevelStarted();
        analytics.ChunkStarted(0);

        Assert.Equal(
            ["level_started", "chunk_started", "chunk_failed", "soft_income", "level_started", "chunk_started"],
            bench.Kit.Tracked.Select(tracked => tracked.Name));
        Assert.Equal(["N", 3], bench.Kit.Tracked[1].Parameters[..2]);
        Assert.Equal([(long)int.MaxValue, 1L, "x", "N:3"], bench.Kit.Tracked[3].Parameters);
    }

    [Fact]
    public void The_boss_mode_marks_its_places_but_for_those_of_gems()
    {
        using var bench = new ServiceBench(GameMode.Boss).Start();
        var analytics = bench.Get<AnalyticsService>();

        analytics.SoftOutcome(50, 60, SoftCurrencyOutcomePlaces.AddBlock);
        analytics.HardOutcome(5, 6, HardCurrencyOutcomePlaces.PortalRoll);
        analytics.HardOutcome(0, 6, HardCurrencyOutcomePlaces.PortalRoll);
        bench.Get<FuelCurrencyService>().Add(2, "mail_reward");

        Assert.Equal(["add_block_boss", "portal_roll"], bench.Kit.Tracked.Take(2).Select(tracked => tracked.Parameters[2]));
        var fuel = bench.Kit.Tracked[2];
        Assert.Equal(("fuel_income", null, 2, "mail_reward_boss"), (fuel.Name, fuel.Parameters[0], fuel.Parameters[1], fuel.Parameters[3]));
    }

    [Fact]
    public void Testers_see_the_texts_of_what_is_sent()
    {
        using var bench = new ServiceBench();
        bench.Get<IDebugSettings>().Save(true, DebugConst.ANALYTICS_KEY);
        var lines = new List<string>();
        bench.World.Log.Written += line => lines.Add(line.Text);

        bench.Get<AnalyticsService>().TrackShopOpened(isForceOpened: true);

        var meta = bench.Get<ContextCreatorService>().GetJSONContext(ContextType.Meta);
        Assert.Equal($"[Info] [Analytics] [$$]\n name: shop,\n param2: none,\n param3: {meta}", Assert.Single(lines));
    }

    [Fact]
    public void The_pictures_of_the_player_have_the_form_that_analytics_reads()
    {
        using var bench = new ServiceBench { FullHealth = 250.9f };
        bench.Get<GeneralCoinsService>().Add(120);
        var blocks = bench.Get<IBlocksProgress>().Model.BlocksClassic.list;
        blocks.Add(new BlockData { weaponData = new WeaponData { weaponType = WeaponType.Saw, stage = 4 } });
        blocks.Add(new BlockData { blockLvl = 1 });
        var effects = bench.Config.WeaponRarityEffectParamConfig;
        foreach (var growth in effects.Data)
            (growth.StartEffect, growth.EffectMultiplierByRarity, growth.UpEffectCoefByLvl) = (12, 1, 1);
        bench.Get<IHeroProgress>().Model.Stuff.Add(
            new() { stuffType = PlayerStuffType.Weapon, isApplied = true, levelNum = 2, RarityEffectParamConfigConfig = effects });
        var contexts = bench.Get<ContextCreatorService>();

        Assert.Equal(
            """{"Blocks":[{"BlockLevel":1,"Weapon":"Saw","WeaponEvolution":1,"WeaponStage":5},""" +
            """{"BlockLevel":2,"Weapon":"None","WeaponEvolution":0,"WeaponStage":0}],"EnergyLevel":1,"Difficulty":0.0}""",
            contexts.GetJSONContext(ContextType.Battle));
        var meta = JObject.Parse(contexts.GetJSONContext(ContextType.Meta));
        Assert.Equal("""{"Gold":120,"Gems":-1,"Dust":0,"Keys":0,"Gears":0,"Fuel":-1,"Tickets":0,"Details":null,"Designs":null}""",
            meta["CurrenciesGroup"]!.ToString(Newtonsoft.Json.Formatting.None));
        Assert.Equal("""{"Slots":[{"Type":"Weapon","Level":2,"Rarity":1}]}""", meta["SlotsGroup"]!.ToString(Newtonsoft.Json.Formatting.None));
        Assert.Equal(1, meta["ShopGroup"]!["PortalLevel"]);
        Assert.Equal("""{"TotalHealth":250,"GrenadeDamage":0,"ShotgunDamage":12}""", meta["StatsGroup"]!.ToString(Newtonsoft.Json.Formatting.None));
        Assert.Equal("", contexts.GetJSONContext(ContextType.None));
    }
}
