using System.Reflection;

namespace Engine;

/// <summary>How a game is run: for a player, or by a script that must give the same result every time.</summary>
public sealed record WorldOptions
{
    /// <summary>Loads end a fixed number of frames after they began, and the local clock moves with the frames.</summary>
    public bool Scripted { get; init; }

    public int Seed { get; init; } = Environment.TickCount;

    /// <summary>Frames that a load or request takes in a scripted game.</summary>
    public int LoadFrames { get; init; } = 1;

    /// <summary>Where the local clock of a scripted game starts.</summary>
    public DateTimeOffset ScriptedStart { get; init; } = new(2026, 1, 5, 10, 0, 0, TimeSpan.Zero);

    /// <summary>Saves and settings.</summary>
    public string DataFolder { get; init; } = "";

    /// <summary>Finished pages of drawings, rendered sounds and other things that can be made again.</summary>
    public string CacheFolder { get; init; } = "";

    /// <summary>Carries the game's drawings, display face, sounds and tunes as resources.</summary>
    public Assembly? Content { get; init; }

    /// <summary>The groups of the mixer, from the one that holds all others down.</summary>
    public IReadOnlyList<MixerGroupLayout> MixerGroups { get; init; } = [new("Master")];
}
