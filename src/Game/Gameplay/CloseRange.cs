namespace Zorvel.Gameplay;

/// <summary>
/// How near the player's tower comes to an enemy tower, and how far its close weapons reach: a weapon hurts an enemy tower only
/// if its area ends beyond <see cref="EnemyTower"/>. Whoever changes one of these must look at the others.
/// </summary>
public static class CloseRange
{
    /// <summary>From the middle of the player's tower, when it has stopped, to the left end of the enemy tower.</summary>
    public const float Stop = 4.5f;

    /// <summary>From there to where the enemy tower can be hit.</summary>
    public const float EnemyTowerMargin = 0.55f;

    /// <summary>From the middle of the player's tower, when it has stopped, to where the enemy tower can be hit.</summary>
    public const float EnemyTower = Stop + EnemyTowerMargin;

    /// <summary>Beyond the teeth.</summary>
    public const float Saw = 0.2f;

    /// <summary>From the mount to the far end of the throw.</summary>
    public const float Boomerang = 3.1f;

    /// <summary>From the coil; later evolutions reach a little further.</summary>
    public const float Shocker = 2.1f;

    /// <summary>From the muzzle; the jet of later evolutions is longer.</summary>
    public const float Flame = 3.6f;

    /// <inheritdoc cref="Flame"/>
    public const float Frost = 3.4f;
}
