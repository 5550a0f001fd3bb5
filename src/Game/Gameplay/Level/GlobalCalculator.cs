using Zorvel.Framework.Logging;
using Zorvel.Framework.Pauses;

namespace Zorvel.Gameplay.Level;

/// <summary>Adds up one battle for the log, so that designers see what it came to.</summary>
public sealed class GlobalCalculator
{
    /// <summary>The health that was lost, on both sides.</summary>
    public float Damage { get; set; }

    public int EnemiesDied { get; set; }

    public int EnemiesSpawned { get; set; }

    /// <summary>That of a running game.</summary>
    public static GlobalCalculator Of(World world) => world.Shared(static _ => new GlobalCalculator());

    public void Reset() => (Damage, EnemiesDied, EnemiesSpawned) = (0, 0, 0);

    public void Show(long money, float levelProgress) => Log.Gameplay.Debug(
        "Time scale: {0} | Damage: {1} | Enemies died: {2} | Enemies spawned: {3} | Money: {4} | Level progress: {5}",
        TimeScaleService.GetCurrentSpeed, Damage, EnemiesDied, EnemiesSpawned, money, levelProgress);
}
