using Zorvel.Data;
using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Rewards;

/// <summary>Shows a bundle of rewards, which the player has got already, as one grid of pictures.</summary>
public sealed class GameRewardsPanel : BaseWindow
{
    public required GameRewardsFactory GameRewardsFactory { get; init; }

    public required GameRewardsAnimationComponent AnimationComponent { get; init; }

    public required BaseButton ClaimButton { get; init; }

    /// <summary>The rest of the screen, which claims too once the button is there.</summary>
    public required Button Anywhere { get; init; }

    /// <summary>Behind the grid, where no chest stands.</summary>
    public required Node Shine { get; init; }

    /// <summary>How many views there are at most beside a chest.</summary>
    public int ChestMaxElements { get; init; } = 20;

    /// <summary>How many there are at most without one.</summary>
    public int SimpleViewMaxElements { get; init; } = 25;

    public bool IsRewardClaimed { get; private set; }

    public void Clear()
    {
        IsRewardClaimed = false;
        GameRewardsFactory.Clear();
    }

    public void SpawnRewards(RewardData rewardData, bool flowWithChest) =>
        GameRewardsFactory.Create(new RewardGroups(rewardData, flowWithChest ? ChestMaxElements : SimpleViewMaxElements));

    protected override void OnAwake()
    {
        base.OnAwake();
        ClaimButton.OnClicked += () => IsRewardClaimed = true;
        Anywhere.Clicked += ClaimIfOffered;
    }

    private void ClaimIfOffered()
    {
        if (ClaimButton.Button.IsInteractable)
            ClaimButton.Click();
    }
}
