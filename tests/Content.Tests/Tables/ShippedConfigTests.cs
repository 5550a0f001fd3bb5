/*
 * Checks the configuration that is embedded in the content assembly. The constructor opens a World
 * and parses game_settings.json into _settings, where every member but debug_enabled is expected
 * to be a string that itself holds JSON, so Read parses a second time to get a typed record. The
 * level test takes another way and builds its tables from the same world through ConfigAssets.
 * xUnit makes a new instance for each test, so each has a world of its own, which Dispose closes.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Config;
using Zorvel.Config.Tables;
using Zorvel.Content.Sounds;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;

namespace Zorvel.Content.Tests.Tables;

public sealed class ShippedConfigTests : IDisposable
{
    private const int HighestLevel = 500;

    private readonly World _world = new(new WorldOptions { Content = typeof(SoundGroups).Assembly, CacheFolder = PlayedGame.Cache });
    private readonly JObject _settings;

    public ShippedConfigTests() => _settings = JObject.Parse(ReadSettings());

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Every_text_of_the_settings_holds_a_filled_record()
    {
        Assert.Equal(0, (int)_settings["debug_enabled"]!);
        var texts = _settings.Properties().Where(member => member.Name != "debug_enabled").ToList();

        Assert.Equal(38, texts.Count);
        // An empty object parses as well, so HasValues is what catches a record without content.
        Assert.All(texts, text => Assert.True(JObject.Parse((string)text.Value!).HasValues, text.Name));
        Assert.DoesNotContain("null", _settings.ToString());
    }

    [Fact]
    public void Bosses_get_back_their_rewards_of_mixed_kinds()
    {
        var bosses = Read<BossRewardsConfig>("boss_rewards_config").CoreConfig;

        // If the kind of a reward got lost in reading, all would come back as one type; each boss
        // needs at least three.
        Assert.All(bosses, boss => Assert.True(boss.Reward.DistinctBy(reward => reward.GetType()).Count() > 2));
    }

    [Fact]
    public void Levels_and_their_chests_go_on_past_the_last()
    {
        var assets = new ConfigAssets(new ShippedTables(_world));
        var levels = new LevelSequence
        {
            Name = "Shipped", BaseLevel = new Template("Level", () => new Node("Level")), LevelContainer = [.. assets.Levels],
        };

        for (var index = 0; index < HighestLevel; index++)
        {
            var level = (ZorvelLevelConfig)levels.GetClassicLevel(index).LevelConfig;
            // Each tower needs its stage in the timeline, and each stage a probability for every
            // simple enemy of the level.
            Assert.Equal(level.EnemyTowers.Count, level.LevelTimeline.StageDatas.Count);
            Assert.All(level.LevelTimeline.StageDatas, stage => Assert.Equal(level.SimpleEnemiesList.Count, stage.EnemiesProbability.Count));
            // Stages count from zero: a level of three towers needs a reward entry for stage 2.
            Assert.Contains(assets.StageRewards.GetRewardStage(index).Data, data => data.Stage == level.EnemyTowers.Count - 1);
        }
    }

    [Fact]
    public void Equipment_gets_better_with_every_level_and_rarity()
    {
        var effects = Read<WeaponRarityEffectParamConfig>("weapon_rarity_effect_param_config");
        var rarities = Enum.GetValues<ItemRarity>().Where(rarity => rarity != ItemRarity.None).Select(rarity => (int)rarity).ToList();

        for (var level = 1; level <= HighestLevel; level++)
        {
            // Level 1 is compared with level 0, so the table must answer for that too.
            Assert.All(rarities, rarity => Assert.True(Effect(rarity, level) > Effect(rarity, level - 1), $"{rarity} at {level}"));
            // The lowest rarity has none below it to compare with. For the others, rarity - 1
            // relies on enum values without gaps.
            Assert.All(rarities.Skip(1), rarity => Assert.True(Effect(rarity, level) > Effect(rarity - 1, level)));
        }

        long Effect(int rarity, int level) => effects.GetEffect(PlayerStuffType.TopClothes, rarity, level);
    }

    private T Read<T>(string member) => JsonConvert.DeserializeObject<T>((string)_settings[member]!)!;

    private string ReadSettings()
    {
        using var reader = new StreamReader(_world.Options.Content!.GetManifestResourceStream("game_settings.json")!);
        return reader.ReadToEnd();
    }
}
