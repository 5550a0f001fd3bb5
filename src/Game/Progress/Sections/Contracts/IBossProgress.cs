using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>The saved state of the boss mode. Every change through a property is saved.</summary>
public interface IBossProgress : IPersistent
{
    BossModel Model { get; }
    int AdsWatchedCount { get; set; }
    int BossReceivedDamage { get; set; }
    DateTime LastClaimedKeyTime { get; set; }
}
