/*
 * Checks that the game falls back on its shipped settings when the delivered ones are partial,
 * broken or emptied. A test writes game_settings.json into a temporary data folder before a
 * program starts, or changes the static VexoKit.gameConfig afterwards. It then builds a config
 * service of its own and looks at its records and at the lines logged while they are read. Start
 * has to come before such a read, as it runs frames until VexoKit is initialized.
 */
using Newtonsoft.Json.Linq;
using Zorvel.Config;
using Zorvel.Config.Sources;
using Zorvel.Config.Tables;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Desktop;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Vexo;

namespace Zorvel.Content.Tests.Config;

public sealed class SettingsTests : IDisposable
{
    /// <summary>
    /// xunit makes a new instance for each case, so a settings file written by one case is not
    /// found by the next.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("settings").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void The_shipped_settings_hold_every_record()
    {
        using var program = Start();

        Assert.Empty(ReadAll(program.World));
    }

    /// <summary>
    /// The second text breaks off and so delivers nothing: 38 records are missing. The first
    /// delivers app_config, which leaves 37; its extra_config of "{}" does not lower the count.
    /// </summary>
    [Theory]
    [InlineData("""{"debug_enabled":1,"app_config":"{\"AppUpdateGemsReward\":7}","extra_config":"{}"}""", 37)]
    [InlineData("""{"app_config":""", 38)]
    public void What_the_delivered_settings_lack_comes_from_the_shipped_ones(string settings, int lacking)
    {
        File.WriteAllText(Path.Combine(_folder, "game_settings.json"), settings);
        using var program = Start();
        var config = Remote(program.World);

        Assert.Equal(lacking, ReadAll(program.World).Count(line => line.Contains("is missing")));
        Assert.NotEmpty(config.WeaponParamConfig.Data);
        Assert.NotEqual(0, config.AppConfig.AppUpdateGemsReward);
    }

    /// <summary>
    /// The number is that of the lines logged while the records are read. Records of "{}" bring 38,
    /// emptied lists 14, and lists that hold a single null 29.
    /// </summary>
    [Theory]
    [InlineData("everything", 38)]
    [InlineData("its rows", 14)]
    [InlineData("a row", 29)]
    public void The_game_is_played_even_if_every_record_lacks(string what, int lacking)
    {
        var settings = new JObject();
        // This first program finds no settings file and so yields the shipped texts to spoil. It
        // is disposed before the file is written and the game starts on the same folder.
        using (var program = Start())
        {
            foreach (var table in ConfigTable.All)
                settings[table.Member] = what == "everything" ? "{}" : WithRows(VexoKit.gameConfig[table.Member]!, what == "a row" ? [JValue.CreateNull()] : []);
        }
        File.WriteAllText(Path.Combine(_folder, "game_settings.json"), settings.ToString());

        using var game = new PlayedGame(launch: usual => usual with { DataFolder = _folder });
        while (!VexoKit.isInitialized)
            game.Play(0.1f);
        Assert.Equal(lacking, ReadAll(game.World).Count);
        game.PlayUntil("InfoCard shows");
        game.Play(1);
        game.Tap("OK");
        game.PlayUntil("enters ZorvelGameLoopState");
        game.LoseAttempt();
        game.Arm(WeaponType.Saw);
        game.StartBattle();
        game.Play(5);
        game.WinLevel();
        game.GoHome();
    }

    /// <summary>
    /// The first case differs from the right name by the case of one letter, and that is enough to
    /// count as damaged. Single also demands that no other record complains.
    /// </summary>
    [Theory]
    [InlineData("\"currencyType\":")]
    [InlineData("\"Count\":")]
    public void A_reward_of_no_known_kind_brings_the_shipped_rewards_back(string misspelt)
    {
        using var program = Start();
        var shipped = VexoKit.gameConfig["boss_rewards_config"]!;
        VexoKit.gameConfig["boss_rewards_config"] = shipped.Replace("\"CurrencyType\":", misspelt);

        Assert.Contains("boss_rewards_config is damaged", Assert.Single(ReadAll(program.World)));
        Assert.Equal(shipped, Json.Write(Remote(program.World).BossRewardsConfig));
    }

    [Fact]
    public void Every_level_and_every_evolution_of_a_weapon_is_answered()
    {
        using var program = Start();
        var config = Remote(program.World);
        var weapons = new WeaponConfigService(config);

        for (var level = 1; level <= 500; level++)
        {
            Assert.True(config.EnemyEvoCoefsConfig.HealthChangeCoef.Count > config.EnemyEvoCoefsConfig.GetHealthContainerIndex(level));
            Assert.True(config.EnemyEvoCoefsConfig.AttackChangeCoef.Count > config.EnemyEvoCoefsConfig.GetAttackContainerIndex(level));
            Assert.True(config.PriceBlocksConfig.GetPrice(level) > 0 && config.UpgradeBlocksConfig.GetHP(level) > 0);
        }
        foreach (var evolutions in config.WeaponParamConfig.Data.GroupBy(row => row.WeaponType))
        {
            Assert.True(weapons.GetWeaponPrice(evolutions.Key) > 0);
            for (var i = 0; i < evolutions.Count(); i++)
            {
                Assert.True(weapons.GetWeaponUpgradePriceConfig(evolutions.Key, i).StartPrice > 0);
                // One method counts from 1 and the other from 0: for a weapon with three rows,
                // levels 1 to 3 must give the very same objects as indexes 0 to 2.
                Assert.Same(weapons.GetWeaponDataByLevel(evolutions.Key, i + 1).AttackConfig, weapons.GetWeaponLevelUpgradeConfig(evolutions.Key, i));
            }
        }
    }

    private ZorvelProgram Start()
    {
        var program = new ZorvelProgram(new LaunchOptions { DataFolder = _folder }, options => options with { Scripted = true, Silent = true });
        while (!VexoKit.isInitialized)
            program.World.Frame();
        return program;
    }

    /// <summary>What went wrong on the way.</summary>
    private static List<string> ReadAll(World world)
    {
        var errors = new List<string>();
        // Listening starts before the service is built, so complaints from its constructor count
        // too. Reading the properties by reflection covers a newly added one without a change
        // here.
        world.Log.Written += line => errors.Add(line.Text);
        var config = Remote(world);
        foreach (var property in typeof(IConfigService).GetProperties())
            property.GetValue(config);
        return errors;
    }

    private static string WithRows(string text, JToken[] rows)
    {
        var record = JObject.Parse(text);
        // ToList is needed because ReplaceAll changes the tree that Descendants walks.
        // {"Data":[1,2]} becomes {"Data":[]} or {"Data":[null]}. One null serves several lists, as
        // Json.NET copies a token that already has a parent.
        foreach (var list in record.Descendants().OfType<JArray>().ToList())
            list.ReplaceAll(rows);
        return record.ToString();
    }

    private static IConfigService Remote(World world)
    {
        // A new service is built at each call, so it answers from what VexoKit.gameConfig holds
        // now, even if a test has just changed it.
        var build = new BuildEnvironmentConfig { BuildEnvironment = BuildEnvironment.Production };
        return new RemoteConfigService(world, new GoogleConfigService(null!, build, world.Storage), build);
    }
}
