namespace Zorvel.Services.Audio;

/// <summary>Sets the loudness of the mixer's groups and the filter over them, as the player's switches and the popups want it.</summary>
internal sealed class MixerControl(World world, GeneralSettingsService settings)
{
    private const string Lowpass = "MainGroupLowpass";
    private const string Weapons = "Weapons";
    private const string Ambience = "Music";
    private const string Theme = "ThemeMusic";
    private const float Open = 22000;
    private const float UnderPopup = 2000;
    private const float PopupFade = 0.4f;
    private const float AmbienceInBattle = -5;
    private const float AmbienceInMenus = -20;
    private const float WeaponsInBattle = -2;

    private static readonly (string Group, float Volume)[] SoundGroups =
        [("UI", 0), ("SFX", -2), ("Skills", 0), ("Overlap", 0)];

    private readonly Mixer _mixer = world.Audio.Mixer;
    private Tween? _filtering;
    private bool _isUnderPopup;
    private float _ambience;

    public void FollowSettings()
    {
        SetSFXMixerStage(settings.IsSoundOn);
        SetMusicMixerStage(settings.IsMusicOn);
        settings.OnSoundStateChanged += SetSFXMixerStage;
        settings.OnMusicStateChanged += SetMusicMixerStage;
    }

    public void SetAmbience(bool inBattle)
    {
        _ambience = inBattle ? AmbienceInBattle : AmbienceInMenus;
        ApplyAmbience();
    }

    public void FilterUnderPopup(bool isOpen)
    {
        _filtering?.Kill();
        _filtering = MoveFilter(isOpen ? UnderPopup : Open, PopupFade).InRealTime();
        _isUnderPopup = isOpen;
    }

    /// <summary>Weapons that stand still make no noise.</summary>
    public void SilenceIdleWeapons() =>
        _mixer[Weapons] = settings.IsSoundOn && !_isUnderPopup && world.Clock.Scale > 0 ? WeaponsInBattle : MixerGroup.Silent;

    public void FilterForAWhile(float cutoff, float closing, float closed, float opening)
    {
        _filtering?.Kill();
        _filtering = world.Tweens.Sequence().InRealTime().Append(MoveFilter(cutoff, closing)).Wait(closed).Append(MoveFilter(Open, opening));
    }

    private void SetSFXMixerStage(bool isOn)
    {
        foreach (var (group, volume) in SoundGroups)
            _mixer[group] = isOn ? volume : MixerGroup.Silent;
        ApplyAmbience();
    }

    private void SetMusicMixerStage(bool isOn)
    {
        _mixer[Theme] = isOn ? 0 : MixerGroup.Silent;
        ApplyAmbience();
    }

    /// <summary>It steps back only for music.</summary>
    private void ApplyAmbience() => _mixer[Ambience] = !settings.IsSoundOn ? MixerGroup.Silent : settings.IsMusicOn ? _ambience : 0;

    private Tween MoveFilter(float cutoff, float seconds) =>
        world.Tweens.To(_mixer, static mixer => mixer[Lowpass], static (mixer, cutoff) => mixer[Lowpass] = cutoff, cutoff, seconds);
}
