using System.Numerics;
using Zorvel.Content.Sounds;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Content.Tests.Sounds;

public sealed class AudioServiceTests : IDisposable
{
    private const SoundType Twice = SoundType.CreaturesAttack;
    private const SoundType Endless = SoundType.CreaturesZombieWalking;

    private readonly World _world = new(new WorldOptions { Scripted = true, Content = typeof(SoundGroups).Assembly, CacheFolder = PlayedGame.Cache, MixerGroups = SoundGroups.All });
    private readonly GeneralSettingsService _settings;
    private readonly AudioService _service;
    private readonly IAudioService _audio;

    public AudioServiceTests()
    {
        var updates = new UpdateRunnerService(_world);
        updates.Initialize();
        _settings = new GeneralSettingsService(_world);
        _service = new AudioService(_world, new SoundConfigProvider(
        [
            Sound(Twice, new ExtraSoundData { LimitCount = true, MaxCount = 2, DelayAfter = 2 }),
            Sound(Endless, new ExtraSoundData { LimitCount = true, MaxCount = 1 }),
            Sound(WeaponSoundType.Saw), Sound(MusicSoundType.MusicZombies), Sound(MusicSoundType.AmbienceZombieLand), Sound(MusicSoundType.MainMenu),
        ]), _settings, updates);
        _audio = _service;
        _audio.Initialize();
        _world.Play(0.1f);
    }

    private int Voices => _world.Audio.Mixer.VoiceCount;

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3)]
    public void Enough_of_a_sound_leaves_the_next_out_until_one_has_ended_however_fast_the_game_runs(float speed)
    {
        _world.Clock.Scale = speed;
        Assert.Equal(2, Begun(Twice, times: 5));
        _world.Play(1.5f);
        Assert.Equal(0, Begun(Twice));

        _world.Play(1);
        Assert.Equal(2, Begun(Twice, times: 5));
    }

    [Fact]
    public void The_end_of_a_stopped_sound_does_not_end_the_next_one()
    {
        Begun(Twice, times: 2);
        _world.Play(1.5f);
        _audio.TryStopSound(Twice);
        Begun(Twice, times: 2);
        _world.Play(1);

        Assert.Equal(0, Begun(Twice));
    }

    [Fact]
    public void An_endless_sound_keeps_its_place_until_it_is_stopped()
    {
        Assert.Equal(1, Begun(Endless, times: 2, loop: true));
        _audio.TrySoftStopSound(Endless);
        _world.Play(1);
        Assert.Equal((0, 0), (Voices, Begun(Endless, loop: true)));

        _audio.TryStopSound(Endless);
        Assert.Equal(1, Begun(Endless, loop: true));
    }

    [Fact]
    public void A_sound_that_the_game_lacks_is_named_and_harmless()
    {
        var lines = new List<string>();
        _world.Log.Written += line => lines.Add(line.Text);

        Assert.Equal(0, Begun(SoundType.BullFarmSound));
        Assert.Contains("Can't find sound with type: BullFarmSound", Assert.Single(lines));
    }

    /// <summary>The places are shares of the picture's width, counted from its left edge.</summary>
    [Theory]
    [InlineData(540, 0.5f, 0)]
    [InlineData(540, 0.25f, -0.25f)]
    [InlineData(540, 1, 0.5f)]
    [InlineData(540, -3, -0.5f)]
    [InlineData(2160, 1, 0.125f)]
    [InlineData(2160, -3, -0.5f)]
    public void What_happens_in_the_world_is_heard_from_there_and_at_most_half_from_a_side(int windowWidth, float place, float side)
    {
        _world.Screen.Size = new Vector2(windowWidth, 960);
        var camera = new CameraView();
        _world.Scenes.Put(new Node("Camera") { camera }.At(70, 0));
        var source = _world.Scenes.Put(new Node("Source"));
        source.Position = camera.ViewportToWorld(new Vector2(place, 0.5f));

        _audio.PlaySound(Endless, loop: true, at: source);
        _audio.PlaySound(Twice, at: source);
        Assert.All(_world.Audio.Mixer.Voices, voice => Assert.Equal(side, voice.Side, 0.001f));
        source.Position = camera.Node.Position;
        _world.Frame();
        Assert.Equal([0, side], _world.Audio.Mixer.Voices.Select(static voice => MathF.Round(voice.Side, 3)));

        _audio.PlaySound(Twice);
        Assert.Equal(0, _world.Audio.Mixer.Voices[^1].Side);
    }

    [Fact]
    public void The_endless_sound_of_a_weapon_comes_from_the_tower_that_stands()
    {
        _world.Scenes.Put(new Node("Camera") { new CameraView() });
        _service.Tower = _world.Scenes.Put(new Node("First tower").At(-100, 0));
        _service.RentLoopSoundController(WeaponSoundType.Saw);
        _service.Tower.Destroy();
        _service.Tower = _world.Scenes.Put(new Node("Second tower").At(100, 0));
        _world.Frame();

        Assert.Equal(0.5f, Assert.Single(_world.Audio.Mixer.Voices).Side);
    }

    /// <summary>SFX, Weapons, Music, ThemeMusic and the filter.</summary>
    [Theory]
    [InlineData(true, true, false, "-2 -2 -5 0 22000")]
    [InlineData(true, true, true, "-2 -80 -5 0 2000")]
    [InlineData(false, true, false, "-80 -80 -80 0 22000")]
    [InlineData(true, false, true, "-2 -80 0 -80 2000")]
    public void Switches_and_popups_set_the_mixer(bool sound, bool music, bool popup, string expected)
    {
        if (popup)
            _audio.PopupFilterSounds();
        (_settings.IsSoundOn, _settings.IsMusicOn) = (sound, music);
        _audio.UpdateMusicVolume(inGameState: true);
        _world.Play(0.5f);
        Assert.Equal(expected, Levels());

        _audio.PopupDisableFilter();
        (_settings.IsSoundOn, _settings.IsMusicOn) = (true, true);
        _world.Play(0.5f);
        Assert.Equal("-2 -2 -5 0 22000", Levels());
    }

    [Fact]
    public void While_the_game_stands_still_weapons_are_silent_and_the_filter_closes()
    {
        _world.Clock.Scale = 0;
        _world.Play(0.1f);
        Assert.Equal("-2 -80 0 0 22000", Levels());
        _audio.PopupFilterSounds();
        _world.Play(0.5f);
        Assert.Equal("-2 -80 0 0 2000", Levels());

        _audio.PopupDisableFilter();
        _world.Clock.Scale = 1;
        _world.Play(0.5f);
        Assert.Equal("-2 -2 0 0 22000", Levels());
    }

    [Fact]
    public void A_theme_that_is_wanted_again_while_it_fades_out_plays_on()
    {
        _audio.PlayThemeMusic(MusicSoundType.MusicZombies);
        _world.Play(3);
        var paused = _audio.PauseThemeMusic();
        _world.Play(1);
        _audio.PlayThemeMusic(MusicSoundType.MusicZombies);
        _world.Play(3);

        Assert.True(paused.IsCompleted);
        Assert.True(IsHeard("ThemeMusic"));
        _audio.PauseThemeMusic().Forget();
        _world.Play(3);
        Assert.False(IsHeard("ThemeMusic"));
    }

    [Fact]
    public void Music_that_begins_under_a_popup_swells_all_the_same()
    {
        _audio.PlayMainMenuMusic();
        _world.Clock.Scale = 0;
        _world.Play(2);

        Assert.True(IsHeard("ThemeMusic"));
    }

    private static SoundData Sound(Enum type, ExtraSoundData? extra = null) => new()
    {
        Type = $"{type}", AudioClip = type is MusicSoundType ? "BoomerangLoop" : "Tap", Extra = extra ?? new ExtraSoundData(),
    };

    private int Begun(Enum sound, int times = 1, bool loop = false)
    {
        var before = Voices;
        for (var i = 0; i < times; i++)
            _audio.PlaySound(sound, loop: loop);
        return Voices - before;
    }

    private string Levels() => string.Join(' ',
        new[] { "SFX", "Weapons", "Music", "ThemeMusic", "MainGroupLowpass" }.Select(name => MathF.Round(_world.Audio.Mixer[name])));

    private bool IsHeard(string group)
    {
        var file = Path.GetTempFileName();
        using (_world.Audio.Record(file))
            _world.Play(0.1f);
        File.Delete(file);
        return _world.Audio.Mixer.Groups.Single(known => known.Path.EndsWith(group)).Level > 0.001f;
    }
}
