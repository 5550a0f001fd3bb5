using Zorvel.Data;
using Zorvel.Framework.States;
using Zorvel.Framework.Ui;

namespace Zorvel.Services.Audio;

/// <inheritdoc cref="IAudioService"/>
public sealed class AudioService : IAudioService, IAudioServiceUtility, IClickSound, IUpdatableState
{
    private const float AdditionalAmbientDelay = 2.5f;
    private const float ThemeFadeIn = 2.5f;
    private const float ThemeFadeOut = 2;
    private const float MainMenuFadeIn = 1;
    private const float MainMenuFadeOut = 0.7f;

    private readonly World _world;
    private readonly SoundConfigProvider _sounds;
    private readonly IUpdateRunnerService _updateRunner;
    private readonly SoundEffects _effects;
    private readonly MixerControl _mixer;
    private readonly MusicPlayer _ambience;
    private readonly MusicPlayer _theme;
    private readonly MusicPlayer _mainMenu;
    private readonly List<SoundController> _weaponLoops = [];
    private CancellationTokenSource? _additionalAmbient;

    public AudioService(World world, SoundConfigProvider sounds, GeneralSettingsService settings, IUpdateRunnerService updateRunner)
    {
        (_world, _sounds, _updateRunner) = (world, sounds, updateRunner);
        _effects = new SoundEffects(world);
        _mixer = new MixerControl(world, settings);
        var themes = world.Audio.Mixer.Group("Master/MainGroup/ThemeMusic");
        _ambience = new MusicPlayer(world, sounds, _effects.GroupOf(MixerType.Music));
        _theme = new MusicPlayer(world, sounds, themes);
        _mainMenu = new MusicPlayer(world, sounds, themes);
    }

    public Node? Tower
    {
        get;
        set
        {
            field = value;
            foreach (var loop in _weaponLoops)
                loop.Place = value;
        }
    }

    public AliveMobsLoopAudioController AliveMobsLoopAudioController => field ??= new AliveMobsLoopAudioController(this);

    public void Initialize()
    {
        _mixer.FollowSettings();
        _updateRunner.Subscribe(this);
        foreach (var effect in _sounds.All.Where(static sound => sound.Mixer != MixerType.Music))
            _world.Assets.Load<SoundClip>(effect.AudioClip).Forget();
    }

    public void Update()
    {
        _effects.Update();
        foreach (var loop in _weaponLoops)
            loop.Follow();
        _mixer.SilenceIdleWeapons();
    }

    public void PlaySound(Enum sound, float delay, bool loop, MixerType? mixerType, float? volume, Node? at)
    {
        if (_sounds.Get(sound) is { } data)
            _effects.TryPlay(data, delay, loop, mixerType, volume, at ?? TowerOf(sound));
    }

    public void PlayClick(UISoundType sound) => PlaySound(sound, delay: 0, loop: false, mixerType: null, volume: null, at: null);

    public void TryStopSound(Enum sound)
    {
        foreach (var play in _effects.PlaysOf(_sounds.Get(sound)))
            play.Stop();
    }

    public void TrySoftStopSound(Enum sound)
    {
        foreach (var play in _effects.PlaysOf(_sounds.Get(sound)))
            play.SoftStop();
    }

    public void StopFirstAddedSound(Enum sound) => _effects.PlaysOf(_sounds.Get(sound)).FirstOrDefault()?.Stop();

    public ISoundController RentLoopSoundController(Enum sound)
    {
        var data = _sounds.Get(sound) ?? throw new KeyNotFoundException($"The game has no sound {sound}.");
        var loop = _effects.Play(data, data.Mixer, loop: true, place: TowerOf(sound));
        loop.Volume = 0;
        _weaponLoops.Add(loop);
        return loop;
    }

    public void PlayMusic(MusicSoundType soundType)
    {
        if (_ambience.CurrentMusicType != soundType)
            _ambience.Play(soundType);
    }

    public void PauseMusic() => _ambience.Pause();

    public void UnpauseMusic(MusicSoundType soundType)
    {
        if (_ambience.CurrentMusicType == soundType)
            _ambience.Unpause();
        else
            PlayMusic(soundType);
    }

    public void UpdateMusicVolume(bool inGameState) => _mixer.SetAmbience(inGameState);

    public void PlayAdditionalLevelAmbient(SoundType soundType, float delayBetweenSounds)
    {
        StopAdditionalLevelAmbient();
        if (_sounds.Get(soundType) is not { } data)
            return;
        _additionalAmbient = new CancellationTokenSource();
        Repeat(data, delayBetweenSounds, _additionalAmbient.Token).Forget();
    }

    public void StopAdditionalLevelAmbient() => _additionalAmbient?.Cancel();

    public void PlayThemeMusic(MusicSoundType soundType, bool isLocalAsset, bool needFade)
    {
        if (_theme.CurrentMusicType == soundType)
            _theme.FadeIn(ThemeFadeIn);
        else
            _theme.Play(soundType, isLocalAsset, needFade ? ThemeFadeIn : 0);
    }

    public Task PauseThemeMusic() => _theme.FadeOut(ThemeFadeOut);

    public void PlayMainMenuMusic()
    {
        if (_mainMenu.CurrentMusicType == MusicSoundType.None)
            _mainMenu.Play(MusicSoundType.MainMenu, mustLoad: true, MainMenuFadeIn);
        else if (_mainMenu.IsPaused)
            _mainMenu.FadeIn(MainMenuFadeIn);
    }

    public Task PauseMainMenuMusic() => _mainMenu.FadeOut(MainMenuFadeOut);

    public void OverlapSound(
        Enum soundType, float startCutoffDuration, float delay, float fadeOutDuration, int overlapLowpassValue)
    {
        if (_sounds.Get(soundType) is { } data)
            _effects.Play(data, MixerType.Overlap);
        _mixer.FilterForAWhile(overlapLowpassValue, startCutoffDuration, delay, fadeOutDuration);
    }

    public void PopupFilterSounds() => _mixer.FilterUnderPopup(isOpen: true);

    public void PopupDisableFilter() => _mixer.FilterUnderPopup(isOpen: false);

    private Node? TowerOf(Enum sound) => sound is WeaponSoundType or PlayerWeaponType ? Tower : null;

    private async Task Repeat(SoundData sound, float pause, CancellationToken token)
    {
        while (true)
        {
            var play = _effects.Play(sound, MixerType.SFX, AdditionalAmbientDelay);
            try
            {
                await _world.Waits.Until(() => play.IsOver, token);
            }
            finally
            {
                play.Stop();
            }
            await _world.Waits.Seconds(pause, token);
        }
    }
}
