using Zorvel.Data;
using Zorvel.Framework.Logging;

namespace Zorvel.Services.Audio;

/// <summary>All sounds of the game by their names.</summary>
public sealed class SoundConfigProvider
{
    private readonly Dictionary<string, SoundData> _sounds = [];

    public SoundConfigProvider(IReadOnlyList<SoundData> sounds)
    {
        foreach (var sound in sounds)
        {
            if (!_sounds.TryAdd(sound.Type, sound))
                Log.Audio.Error("Duplicate sound: " + sound.Type);
        }
    }

    public IReadOnlyCollection<SoundData> All => _sounds.Values;

    /// <summary>None for a sound that the game lacks.</summary>
    public SoundData? Get(Enum type)
    {
        var name = type.ToString();
        if (_sounds.TryGetValue(name, out var sound))
            return sound;
        if (name != nameof(SoundType.None))
            Log.Audio.Error("Can't find sound with type: " + name);
        return null;
    }
}
