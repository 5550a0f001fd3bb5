using Zorvel.Data;
using Zorvel.Framework.Panels;

namespace Zorvel.Ui.Rewards;

/// <summary>Shows rewards that the player has got already.</summary>
public interface IRewardsScreen
{
    /// <summary>Ends when they are taken and the screen is gone. It waits for those shown before, and goes on while the game is paused.</summary>
    /// <param name="chestType">The chest that opens; none for things that were bought.</param>
    Task Show(RewardData rewards, ChestType? chestType);

    /// <summary>Ends when the player has taken all that is shown now.</summary>
    Task UntilTaken();
}

/// <inheritdoc/>
public sealed class RewardsScreen(World world, Container container, IPanelService panelService) : IRewardsScreen
{
    /// <summary>Until the chest stands open.</summary>
    private const float ChestSeconds = 0.75f;

    private Task _showing = Task.CompletedTask;

    public Task Show(RewardData rewards, ChestType? chestType) => _showing = Show(rewards, chestType, after: _showing);

    public Task UntilTaken() => _showing.IsCompleted ? Task.CompletedTask : _showing;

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
        panel.SpawnRewards(rewards);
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
