/*
 * Draws the number of bubbles for an attempt and remembers it, since earlier draws decide whether
 * the next is left to chance. A run of zeros forces the maximum, and a run without zeros forces a
 * zero.
 */
using Zorvel.Config;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Logging;

namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <summary>How many bubbles each attempt may use: by chance, but neither none nor some for too long.</summary>
public sealed class BubbleAllowance(BubbleBoosterConfig config)
{
    private readonly List<int> _boostersCount = [];

    public int Next(bool isPremium)
    {
        var (zeros, most) = isPremium
            ? (config.ZeroBoosterCountCheck_NoAds, config.MaxBoosterForAttempt_NoAds)
            : (config.ZeroBoosterCountCheck, config.MaxBoosterForAttempt);
        var count = IsOverdue(zeros) ? most : RandomExtensions.GetRandom(0, most);
        if (NeedsBreak(config.BoosterBomb_CanBeBombsInARow))
            count = 0;
        _boostersCount.Add(count);
        Log.BubbleBooster.Debug($"Boosters this run {count}");
        return count;
    }

    private bool IsOverdue(int attempts)
    {
        // Needs one more draw than it looks at. With 2 attempts, the draws 0, 0 still leave it to
        // chance, while 1, 0, 0 bring the maximum.
        if (_boostersCount.Count <= attempts)
            return false;
        var latest = _boostersCount.TakeLast(attempts).ToList();
        Log.BubbleBooster.Debug($"Last {attempts} booster count array {string.Concat(latest.Select(static count => $"{count} "))}");
        return latest.TrueForAll(static count => count == 0);
    }

    /// <summary>
    /// With 3 attempts, the draws 1, 2, 1 force a zero, which then breaks the run.
    /// </summary>
    private bool NeedsBreak(int attempts) => _boostersCount.Count >= attempts && _boostersCount.TakeLast(attempts).All(static count => count != 0);
}
