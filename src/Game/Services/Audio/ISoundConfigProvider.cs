using Zorvel.Data;

namespace Zorvel.Services.Audio;

/// <summary>All sounds of the game by their names.</summary>
public interface ISoundConfigProvider
{
    IReadOnlyCollection<SoundData> All { get; }

    /// <summary>None for a sound that the game lacks.</summary>
    SoundData? Get(Enum type);
}
