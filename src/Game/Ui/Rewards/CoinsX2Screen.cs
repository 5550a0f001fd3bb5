using Zorvel.Framework.Panels;

namespace Zorvel.Ui.Rewards;

/// <summary>Offers to double the coins of a lost attempt for a video.</summary>
public sealed class CoinsX2Screen(World world, Container container, IPanelService panelService)
{
    /// <summary>Ends when the player has decided and the screen is gone, with the coins that he gets on top.</summary>
    /// <param name="placement">As the ads know it.</param>
    public async Task<int> Show(string placement)
    {
        var panel = await panelService.GetPanel<CoinsX2Panel>(PanelName.CoinsX2Panel, container);
        panel.Initialize(placement);
        panel.Show();
        await world.Waits.While(() => panel.IsWaitingForAction, panel.DestroyToken);
        var extra = panel.AdditionalAmountWasGet;
        await panel.HideAsync();
        panelService.DestroyPanel<CoinsX2Panel>();
        return extra;
    }
}
