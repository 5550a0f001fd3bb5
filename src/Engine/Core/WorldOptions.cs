using System.Numerics;
using System.Reflection;

namespace Engine;

/// <summary>How a game is run: for a player, or by a script that must give the same result every time.</summary>
public sealed record WorldOptions
{
    /// <summary>Loads end a fixed number of frames after they began, and the local clock moves with the frames.</summary>
    public bool Scripted { get; init; }

    /// <summary>Equal seeds give equal chances; a game for a player takes another one each time.</summary>
    public int Seed { get; init; } = 1;

    /// <summary>Frames that a load or request takes in a scripted game.</summary>
    public int LoadFrames { get; init; } = 1;

    /// <summary>Where the local clock of a scripted game starts.</summary>
    public DateTimeOffset ScriptedStart { get; init; } = new(2026, 1, 5, 10, 0, 0, TimeSpan.Zero);

    /// <summary>The size of the screen in pixels while no window says otherwise.</summary>
    public Vector2 ScreenSize { get; init; } = new(1080, 1920);

    /// <summary>What a picture shows, in drawing units; its shape stays the same in every window.</summary>
    public Vector2 PictureSize { get; init; } = new(1080, 1920);

    /// <summary>The row of the picture, from above, on which world height 0 lies.</summary>
    public float ZeroRow { get; init; } = 1050;

    /// <summary>Saves and settings.</summary>
    public string DataFolder { get; init; } = "";

    /// <summary>Where programs keep what belongs to their user, whatever becomes of the saves; empty for a game that leaves nothing there.</summary>
    public string UserFolder { get; init; } = "";

    /// <summary>The version of the game that runs.</summary>
    public string Version { get; init; } = "1.0.0";

    /// <summary>The player's language, such as "en" or "zh-TW"; the system's if none is given.</summary>
    public string Language { get; init; } = "";

    /// <summary>Painted drawings, rendered tunes and other things that can be made again.</summary>
    public string CacheFolder { get; init; } = "";

    /// <summary>Carries the game's drawings, display face and tunes as resources.</summary>
    public Assembly? Content { get; init; }

    /// <summary>Nobody will ever listen, so no sound is made ready.</summary>
    public bool Silent { get; init; }

    /// <summary>The groups of the mixer, from the one that holds all others down.</summary>
    public IReadOnlyList<MixerGroupLayout> MixerGroups { get; init; } = [new("Master")];
}
