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

    /// <summary>Below the grid.</summary>
    public required RewardTray Tray { get; init; }

    /// <summary>Equipment beyond it is only counted.</summary>
    public required int MostViews { get; init; }

    public bool IsRewardClaimed { get; private set; }

    public void Clear()
    {
        IsRewardClaimed = false;
        GameRewardsFactory.Clear();
        Tray.Fold();
    }

    public void SpawnRewards(RewardData rewardData)
    {
        GameRewardsFactory.Create(new RewardGroups(rewardData, MostViews));
        Tray.Unfold();
    }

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

/// <summary>A shelf for the chest, until its rewards come and need more room.</summary>
public sealed class RewardTray : UiComponent
{
    private const float ShelfHeight = 150;
    private const float Height = 700;
    private const float UnfoldSeconds = 0.25f;

    public void Fold()
    {
        Node.KillTweens();
        Rect.Size = Rect.Size with { Y = ShelfHeight };
    }

    public void Unfold() => Rect.TweenSize(Rect.Size with { Y = Height }, UnfoldSeconds).Ease(Ease.OutBack).InRealTime();

    protected override void OnCreate() => Fold();
}
