/*
 * Reads and writes the sound and music switches straight through to storage, as 1 or 0 under one
 * key each; no value is cached here. The service forwards its properties and events to two Setting
 * objects, so a listener added through either hears the same changes.
 */
namespace Zorvel.Services;

/// <summary>The player's switches for sound and music.</summary>
public sealed class GeneralSettingsService(World world)
{
    public event Action<bool>? OnSoundStateChanged
    {
        add => Sound.Changed += value;
        remove => Sound.Changed -= value;
    }

    public event Action<bool>? OnMusicStateChanged
    {
        add => Music.Changed += value;
        remove => Music.Changed -= value;
    }

    public Setting Sound { get; } = new(world.Storage, "Sound");

    public Setting Music { get; } = new(world.Storage, "Music");

    public bool IsSoundOn
    {
        get => Sound.IsOn;
        set => Sound.IsOn = value;
    }

    public bool IsMusicOn
    {
        get => Music.IsOn;
        set => Music.IsOn = value;
    }
}

/// <summary>One switch, on until the player switches it off.</summary>
public sealed class Setting(Storage storage, string key)
{
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => storage.GetInt(key, 1) != 0;
        set
        {
            storage.Set(key, value ? 1 : 0);
            // Raised after the write, even when the value stays the same; listeners get what is
            // read back from storage.
            Changed?.Invoke(IsOn);
        }
    }
}
