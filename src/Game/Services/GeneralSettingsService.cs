namespace Zorvel.Services;

/// <summary>The player's switches for sound and music.</summary>
public sealed class GeneralSettingsService(World world)
{
    public const string SoundKey = "Sound";
    public const string MusicKey = "Music";
    public event Action<bool>? OnSoundStateChanged;

    public event Action<bool>? OnMusicStateChanged;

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

    private bool IsOn(string key) => world.Storage.GetInt(key, 1) != 0;

    private void Switch(string key, bool isOn, Action<bool>? changed)
    {
        world.Storage.Set(key, isOn ? 1 : 0);
        changed?.Invoke(IsOn(key));
    }
}
