using Zorvel.Config;
using Zorvel.Config.Tables;
using Zorvel.Content.Showcases;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Framework;
using Zorvel.Modes.Loading;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Tests.Level;

public sealed class LevelLoadingTests : IDisposable
{
    private readonly World _world = new(new WorldOptions { Content = typeof(Showcase).Assembly, CacheFolder = PlayedGame.Cache, Scripted = true });
    private readonly LevelLoadingService _loading = new(new SoundConfigProvider(
        [new SoundData { Type = "MusicZombies", AudioClip = "Tap" }, new SoundData { Type = "AmbienceZombieLand", AudioClip = "Tap" }]));

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Two_who_want_a_level_share_one_load_and_unloading_leaves_nothing_behind()
    {
        var level = Make("Lands/Of/city/sky");
        var first = _loading.LoadLevel(level);
        var second = _loading.LoadLevel(level);
        Assert.Equal(LevelLoadStatus.Loading, _loading.IsLoaded(level.Id));
        var seen = new List<int>();
        var data = _loading.GetLevelLoadingData(level.Id);
        data.ItemLoaded += () => seen.Add(data.Progress.Values.Count(static isLoaded => isLoaded));

        Play(until: first);
        Assert.True(second.IsCompletedSuccessfully);
        Assert.Equal(LevelLoadStatus.Loaded, _loading.IsLoaded(level.Id));
        Assert.Equal(Enumerable.Range(0, data.Progress.Count), seen);
        Assert.NotNull(level.SimpleEnemiesList[0].EnemyToSpawnOnDeath!.EnemyToSpawnOnDeath!.AlternativeEnemyPrefabs[0].Get());

        _loading.Unload(level);
        _loading.Unload(level);
        Assert.Equal(LevelLoadStatus.NotStartedLoad, _loading.IsLoaded(level.Id));
        Assert.Equal(0, _world.Assets.Count);
    }

    [Fact]
    public void A_failure_reaches_everybody_who_waits_and_the_next_load_starts_anew()
    {
        var level = Make("Lands/Of/nowhere/sky");
        for (var attempt = 0; attempt < 2; attempt++)
        {
            Task[] waiting = [_loading.LoadLevel(level), _loading.LoadLevel(level)];
            Play(until: Task.WhenAll(waiting));

            Assert.All(waiting, static wait => Assert.True(wait.IsFaulted));
            Assert.Equal(LevelLoadStatus.NotStartedLoad, _loading.IsLoaded(level.Id));
            Assert.Equal(0, _world.Assets.Count);
        }
    }

    [Fact]
    public void A_load_that_fails_after_it_was_given_up_leaves_the_next_one_alone()
    {
        var (broken, mended) = (Make("Lands/Of/nowhere/sky"), Make("Lands/Of/city/sky"));
        var givenUp = _loading.LoadLevel(broken);
        _loading.Unload(broken);
        var next = _loading.LoadLevel(mended);
        Play(until: Task.WhenAll(givenUp, next));

        Assert.Equal((true, true), (givenUp.IsFaulted, next.IsCompletedSuccessfully));
        Assert.Equal(LevelLoadStatus.Loaded, _loading.IsLoaded(mended.Id));
    }

    [Fact]
    public void The_scenery_and_the_nests_of_all_shipped_levels_are_there()
    {
        var levels = new ConfigAssets(new ShippedTables(_world)).Levels.Select(static level => level.LevelConfig);
        var wanted = levels.SelectMany(static level => level.EnemyTowers.Prepend(level.LevelView)).ToList();
        var loads = Task.WhenAll(wanted.Select(static asset => asset.Load()));
        Play(until: loads);

        Assert.True(loads.IsCompletedSuccessfully, loads.Exception?.ToString());
    }

    [Fact]
    public void Every_theme_ambience_and_explosion_of_a_world_is_in_some_level()
    {
        var used = new ConfigAssets(new ShippedTables(_world)).Levels.Select(static level => level.LevelConfig)
            .SelectMany(static level => new[] { $"{level.ThemeMusic}", $"{level.AmbientMusic}", level.World.NestExplosion });
        var music = Enum.GetNames<MusicSoundType>().Where(static name => name.StartsWith("Music") || name.StartsWith("Ambien"));
        var explosions = Enum.GetValues<EffectName>()
            .Where(static name => name is > EffectName.EnemyTowerExplosionDefault and <= EffectName.EnemyTowerExplosionWinter);

        Assert.Empty(music.Concat(explosions.Select(static name => $"{name}")).Except(used));
    }

    /// <summary>
    /// One nest twice, one sound for both kinds of music, an heir that is also a kind of its own, and one that comes only out of him.
    /// </summary>
    private static ZorvelLevelConfig Make(string view)
    {
        var nest = AddressableLoadContainerSceneObject.At("Nests/Of/city/nest-1");
        var lastHeir = new EnemyConfig
        {
            EnemyPrefab = AddressableLoadContainerSceneObject.At("Nests/Of/city/nest-1"),
            AlternativeEnemyPrefabs = [AddressableLoadContainerSceneObject.At("Nests/Of/city/nest-3")],
        };
        var heir = new EnemyConfig { EnemyPrefab = AddressableLoadContainerSceneObject.At("Nests/Of/city/nest-2"), EnemyToSpawnOnDeath = lastHeir };
        return new ZorvelLevelConfig
        {
            Name = "Level", LevelView = AddressableLoadContainerSceneObject.At(view), EnemyTowers = [nest, nest],
            AmbientMusic = MusicSoundType.AmbienceZombieLand, ThemeMusic = MusicSoundType.MusicZombies,
            SimpleEnemiesList = [new EnemyConfig { EnemyPrefab = nest, EnemyToSpawnOnDeath = heir }, heir],
        };
    }

    private void Play(Task until)
    {
        for (var frame = 0; frame < 2000 && !until.IsCompleted; frame++)
        {
            _world.Frame();
            Thread.Yield();
        }
    }
}
