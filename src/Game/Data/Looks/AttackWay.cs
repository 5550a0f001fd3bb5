namespace Zorvel.Data;

/// <summary>What an enemy is seen to do when it attacks.</summary>
public enum AttackWay
{
    Bite,
    Swing,

    /// <summary>With its head, or with all that it carries.</summary>
    Ram,
    Drill,
    Throw,
    Shoot,

    /// <summary>Lets something go in passing.</summary>
    Drop,

    /// <summary>Opens a door and lets others out.</summary>
    Release,

    /// <summary>Gathers itself for a short flash.</summary>
    Zap,

    /// <summary>Braces itself against a lasting beam.</summary>
    Beam,
    Burst,
}
