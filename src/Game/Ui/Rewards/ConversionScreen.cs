using Zorvel.Framework.Panels;

namespace Zorvel.Ui.Rewards;

/// <inheritdoc/>
public sealed class ConversionScreen(World world, Container container, IPanelService panelService) : IConversionScreen
{
    public async Task Show(int backpackCoins, long totalCoins)
    {
        var panel = await panelService.GetPanel<ConversionPanel>(PanelName.ConversionPanel, container);
        panel.SetDataBackpack(backpackCoins, totalCoins);
        panel.ShowBackpack();
        await world.Waits.Until(() => panel.IsRewardClaimed, panel.DestroyToken);
        panel.ResetClaimedState();
        await panel.HideAsync();
    }
}
