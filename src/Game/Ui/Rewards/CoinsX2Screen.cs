using Zorvel.Framework.Panels;

namespace Zorvel.Ui.Rewards;

/// <inheritdoc/>
public sealed class CoinsX2Screen(World world, Container container, IPanelService panelService) : ICoinsX2Screen
{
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
