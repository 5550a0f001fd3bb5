using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Ui.Toolbar;

/// <summary>What the bottom toolbar tells the rest of the game, and is told by it.</summary>
public sealed class ToolbarService(IConfigService config)
{
    /// <summary>The player has tapped a tab.</summary>
    public event Action? OnPageChanged;

    public event Action<PageId>? OnPlayShake;

    public void InvokePageChanged() => OnPageChanged?.Invoke();

    /// <summary>Draws the eye to a tab.</summary>
    public void PlayShake(PageId pageId) => OnPlayShake?.Invoke(pageId);

    /// <summary>Draws the eye to the tab that leads to what bosses drop: gears and weapon details.</summary>
    public void PointToBosses() => PlayShake(config.BossModeType == (int)BossModeType.InLevel ? PageId.Battle : PageId.Events);
}
