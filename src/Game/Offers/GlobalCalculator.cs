/*
 * Keeps the damage and enemy counts of a battle in one instance taken from the current world,
 * behind static properties, so callers need no reference to it. Reset sets the three values to
 * zero, and Show writes them to the debug log with the money and progress its caller passes.
 */
using Zorvel.Framework.Logging;
using Zorvel.Framework.Pauses;

namespace Zorvel.Offers;

/// <summary>Adds up one battle for the log, so that designers see what it came to.</summary>
public sealed class GlobalCalculator
{
    private float _damage;
    private int _enemiesDied;
    private int _enemiesSpawned;

    public static float Damage { get => Battle._damage; set => Battle._damage = value; }

    public static int EnemiesDied { get => Battle._enemiesDied; set => Battle._enemiesDied = value; }

    public static int EnemiesSpawned { get => Battle._enemiesSpawned; set => Battle._enemiesSpawned = value; }

    private static GlobalCalculator Battle => World.Current.Shared(static _ => new GlobalCalculator());

    public static void Reset() => (Damage, EnemiesDied, EnemiesSpawned) = (0, 0, 0);

    public static void Show(int money, float levelProgress) => Log.Gameplay.Debug(
        "Time scale: {0} | Damage: {1} | Enemies died: {2} | Enemies spawned: {3} | Money: {4} | Level progress: {5}",
        TimeScaleService.GetCurrentSpeed, Damage, EnemiesDied, EnemiesSpawned, money, levelProgress);
}
