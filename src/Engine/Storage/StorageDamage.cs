namespace Engine;

/// <summary>What had happened to the saved values when the game started.</summary>
public enum StorageDamage
{
    None,

    /// <summary>Their file could not be read, and the last good one took its place.</summary>
    WentBack,

    /// <summary>No file could be read.</summary>
    Lost,
}
