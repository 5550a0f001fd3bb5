using Zorvel.Data;
using Zorvel.Framework.Panels;

namespace Zorvel.Ui.Rewards;

/// <inheritdoc/>
public sealed class RewardsScreen(World world, Container container, IPanelService panelService) : IRewardsScreen
{
    /// <summary>Until the chest stands open.</summary>
    private const float ChestSeconds = 0.75f;

    private Task _showing = Task.CompletedTask;

    public Task Show(RewardData rewards, ChestType? chestType) => _showing = Show(rewards, chestType, after: _showing);

    private async Task Show(RewardData rewards, ChestType? chestType, Task after)
    {
        await Task.WhenAny(after);
        var panel = await panelService.GetPanel<GameRewardsPanel>(PanelName.GameRewardsPanel, container);
        var animation = panel.AnimationComponent;
        animation.HideClaimButton();
        panel.Clear();
        panel.Shine.SetActive(chestType == null);
        await panel.ShowAsync();
        if (chestType is { } type)
            await OpenChest(animation.Chest, type);
        panel.SpawnRewards(rewards, flowWithChest: chestType != null);
        await animation.Play(fromChest: chestType != null);
        await world.Waits.Until(() => panel.IsRewardClaimed, panel.DestroyToken);
        animation.Chest.PlayCloseChestAnimation();
        await panel.HideAsync();
        panel.Clear();
        animation.HideClaimButton();
    }

    private Task OpenChest(RewardPanelChest chest, ChestType type)
    {
        chest.SetChestSkin(type);
        chest.PlayOpenChestAnimation().Forget();
        return world.Waits.RealSeconds(ChestSeconds);
    }
}
