namespace Zorvel.Services;

/// <summary>The player's switches for sound, music and vibration.</summary>
public sealed class GeneralSettingsService(World world)
{
    public const string SoundKey = "Sound";
    public const string MusicKey = "Music";
    public const string VibrationKey = "Vibration";

    public event Action<bool>? OnSoundStateChanged;

    public event Action<bool>? OnMusicStateChanged;

    public event Action<bool>? OnVibroStateChanged;

    public bool IsSoundOn
    {
        get => IsOn(SoundKey);
        set => Switch(SoundKey, value, OnSoundStateChanged);
    }

    public bool IsMusicOn
    {
        get => IsOn(MusicKey);
        set => Switch(MusicKey, value, OnMusicStateChanged);
    }

    public bool IsVibroOn
    {
        get => IsOn(VibrationKey);
        set => Switch(VibrationKey, value, OnVibroStateChanged);
    }

    private bool IsOn(string key) => world.Storage.GetInt(key, 1) != 0;

    private void Switch(string key, bool isOn, Action<bool>? changed)
    {
        world.Storage.Set(key, isOn ? 1 : 0);
        changed?.Invoke(IsOn(key));
    }
}
