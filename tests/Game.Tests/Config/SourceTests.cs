/*
 * Checks where config values come from: remote texts, developers' overrides in storage, or the
 * built-in text of a prototype. The kit holds the remote texts by name and is bound in the
 * container before any config is created; tests fill it or the storage first and build the config
 * afterwards. The later tests work on PrefsData, which exports, restores, resets and imports the
 * overrides.
 */
using Zorvel.Config;
using Zorvel.Config.Overrides;
using Zorvel.Config.Sources;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Startup;
using Zorvel.Framework.Vexo;

namespace Zorvel.Tests.Config;

public sealed class SourceTests : IDisposable
{
    private readonly World _world = new();
    private readonly TestKit _kit = new();

    public SourceTests()
    {
        _world.Container.BindInstance<IVKManager>(_kit);
        // The notice waits for a camera that shows it.
        _world.Scenes.Put(new Node("Camera") { new CameraView() });
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// With no texts at all, every property must still give a value, and one notice must name the
    /// records that could not be read. Numbers and flags are boxed here, so the null check bites
    /// only on reference types.
    /// </summary>
    [Fact]
    public void Every_property_answers_without_any_settings_and_the_player_is_told()
    {
        var config = TestKit.Production(_world);

        foreach (var property in typeof(IConfigService).GetProperties())
            Assert.NotNull(property.GetValue(config));

        var notice = Notices.Of(_world).TakeNews()[Notices.SettingsDamaged];
        Assert.Contains("weapon_param_config", notice);
        Assert.Contains("game_config", notice);
    }

    /// <summary>
    /// The ads text breaks off in the middle and falls back to defaults, while the app text beside
    /// it is still read. A null list in valid text becomes an empty one. Repeated reads give the
    /// same object, even for the damaged record.
    /// </summary>
    [Fact]
    public void A_damaged_text_costs_only_its_own_record()
    {
        _kit.GameConfig["ads_config"] = """{"RewardTimers":{"GetCoinsTimer":""";
        _kit.GameConfig["app_config"] = """{"AppUpdateGemsReward":7,"SoftUpdateVersions":null}""";
        var config = TestKit.Production(_world);

        Assert.Equal(0, config.AdsConfig.RewardTimers.GetCoinsTimer);
        Assert.Equal(7, config.AppConfig.AppUpdateGemsReward);
        Assert.Empty(config.AppConfig.SoftUpdateVersions);
        Assert.Same(config.AdsConfig, config.AdsConfig);
    }

    /// <summary>
    /// Production ignores both stored overrides. In development "True" and 0 win over the remote 0
    /// and 4, but "yes" is not a flag and -1 means no choice, so the remote values stay.
    /// StorageEnabled has no override and keeps its remote 1.
    /// </summary>
    [Theory]
    [InlineData(BuildEnvironment.Production, "True", 0, false, 4)]
    [InlineData(BuildEnvironment.Development, "True", 0, true, 0)]
    [InlineData(BuildEnvironment.Development, "yes", -1, false, 4)]
    public void Developers_override_only_development_builds(BuildEnvironment build, string word, int choice, bool isOn, int sequence)
    {
        _kit.GameConfig["game_config"] = """{"FuelEnabled":0,"StorageEnabled":1,"LevelSequenceType":4}""";
        _world.Storage.Set(PrefsKey.FUEL_ENABLED, word);
        _world.Storage.Set(PrefsKey.LEVEL_SEQUENCE, choice);
        var config = TestKit.Remote(_world, build);

        Assert.Equal((isOn, sequence, true), (config.FuelEnabled, config.LevelSequenceType, config.StorageEnabled));
    }

    [Fact]
    public void A_prototype_reads_its_own_text_and_stays_offline()
    {
        _world.Resources.Add("Builds/VexoKitApp", () => new VexoKitApp { AppKey = "abcdefg" });
        // The app key and the version are part of the resource name, and game_config is JSON
        // packed as a string inside JSON.
        _world.Resources.Add("vexokit_abcdefg_1.0.0", () =>
            """{"game_settings":{"game_config":"{\"FuelEnabled\":1,\"StorageEnabled\":1}"},"other":1}""");
        // Loading moves on with the world's frames, so the test has to run them until it
        // completes, before the config is created. StorageEnabled then answers false although the
        // text says 1.
        var reading = LocalConfigProvider.Instance.Initialize();
        while (!reading.IsCompleted)
            _world.Frame();
        IConfigService config = new LocalConfigService(_world);

        Assert.Equal((true, true, false), (config.DebugEnabled, config.FuelEnabled, config.StorageEnabled));
        Assert.Equal(100, config.AppConfig.AppUpdateGemsReward);
    }

    /// <summary>
    /// The steps build on each other: the export is taken before the wipe and used again after the
    /// reset. RestoreConfiguration is handed no text, so PrefsData has to bring the values back
    /// itself.
    /// </summary>
    [Fact]
    public void Overrides_survive_a_wipe_and_travel_as_text()
    {
        var prefs = new PrefsData(_world);
        _world.Storage.Set(PrefsKey.FUEL_ENABLED, "True");
        _world.Storage.Set("cfg_daily_quest_param", 3);
        _world.Storage.Set(PrefsKey.BOSS_MODE_TYPE, 1);
        var export = prefs.JsonConfiguration();
        _world.Storage.DeleteAll();
        prefs.RestoreConfiguration();

        // This number has to change whenever an override is added or removed.
        Assert.Equal(51, prefs.Data().Count);
        Assert.Equal(2, prefs.Data().Single(row => row.Name == PrefsKey.FUEL_ENABLED).Value);
        prefs.ResetConfiguration();
        // An unset row holds -1 when it has no options and 0 when it has some. After the reset
        // only the quest parameter differs from that.
        Assert.Equal(["cfg_daily_quest_param"], prefs.Data().Where(row => row.Value != (row.Opt == null ? -1 : 0)).Select(row => row.Name));
        prefs.ApplyConfiguration(export);
        Assert.Equal(1, _world.Storage.GetInt(PrefsKey.BOSS_MODE_TYPE));
        // An entry without a Value leaves the True from the import before.
        prefs.ApplyConfiguration("""{"IntData":[],"StringData":[{"Key":"cfg_fuel_enabled"},{"Key":"cfg_letter_enabled","Value":"False"}]}""");
        Assert.Equal(("True", "False"), (_world.Storage.GetText(PrefsKey.FUEL_ENABLED), _world.Storage.GetText(PrefsKey.LETTER_ENABLED)));
    }

    /// <summary>
    /// Unknown keys are skipped and the rest is imported. A known number that arrives among the
    /// texts rejects the whole import: the mode stays 1 although a valid 5 stands before it, and
    /// cfg_exp_enabled is not taken over either.
    /// </summary>
    [Theory]
    [InlineData("""{"Key":"Battle","Value":"{}"}""", 5)]
    [InlineData("""{"Key":"cfg_newer_enabled","Value":"True"}""", 5)]
    [InlineData("""{"Key":"cfg_boss_mode_type","Value":"1"}""", 1)]
    public void An_import_takes_over_what_it_knows_and_nothing_else(string odd, int mode)
    {
        _world.Storage.Set(PrefsKey.BOSS_MODE_TYPE, 1);

        new PrefsData(_world).ApplyConfiguration(
            $$"""{"IntData":[{"Key":"cfg_boss_mode_type","Value":5}],"StringData":[{{odd}},{"Key":"cfg_exp_enabled","Value":"True"}]}""");

        Assert.Equal(mode, _world.Storage.GetInt(PrefsKey.BOSS_MODE_TYPE));
        Assert.Equal(mode == 5, TestKit.Remote(_world, BuildEnvironment.Development).ExpEnabled);
        Assert.False(_world.Storage.Has("Battle") || _world.Storage.Has("cfg_newer_enabled"));
    }
}
