using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Services;

/// <summary>What the bottom toolbar tells the rest of the game, and is told by it.</summary>
public sealed class ToolbarService(IConfigService config)
{
    /// <summary>The player has tapped a tab.</summary>
    public event Action? OnPageChanged;

    public event Action<PageId>? OnPlayShake;

    public void InvokePageChanged() => OnPageChanged?.Invoke();

    /// <summary>Draws the eye to a tab.</summary>
    public void PlayShake(PageId pageId) => OnPlayShake?.Invoke(pageId);

    /// <summary>Draws the eye to the tabs that lead to what the player lacks.</summary>
    /// <param name="ofBossLoot">Gears and weapon details.</param>
    public void PointToSources(bool ofGems, bool ofBossLoot)
    {
        if (ofBossLoot)
            PlayShake(config.BossModeType == (int)BossModeType.InLevel ? PageId.Battle : PageId.Events);
        if (ofGems)
            PlayShake(PageId.Shop);
    }
}
