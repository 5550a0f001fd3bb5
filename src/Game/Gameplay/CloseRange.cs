namespace Zorvel.Gameplay;

/// <summary>
/// What lies within arm's reach of the player's tower as it stands before an enemy tower. All of it hangs on
/// <see cref="EnemyTower"/>, and all is measured from the middle of the player's tower, unless it says otherwise.
/// </summary>
public static class CloseRange
{
    /// <summary>Where the enemy tower begins, for the eye and for weapons.</summary>
    public const float EnemyTower = 3.4f;

    /// <summary>The place of the enemy tower, before which the player's stops.</summary>
    public const float Stop = 4.5f;

    /// <summary>So far the enemy tower juts out before its place.</summary>
    public const float Overhang = Stop - EnemyTower;

    /// <summary>It guards the road: the teeth reach whoever comes to the tower, never the enemy tower.</summary>
    public const float Saw = EnemyTower - 0.9f;

    /// <summary>Later evolutions reach a little further.</summary>
    public const float Shocker = EnemyTower + 0.2f;

    /// <summary>The far end of the throw.</summary>
    public const float Boomerang = EnemyTower + 0.35f;

    /// <summary>From the muzzle; the jet of later evolutions is longer.</summary>
    public const float Flame = 3.6f;

    /// <inheritdoc cref="Flame"/>
    public const float Frost = 3.4f;
}
