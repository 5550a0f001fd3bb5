using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Rewards;
using Zorvel.Progress;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;

namespace Zorvel.Meta.Profile;

/// <summary>
/// Shows new profile levels and pays those that were left. What is owed stands in the save until the player has taken it, so each
/// level pays once, whichever mode it was earned in and whenever the game is closed.
/// </summary>
public sealed class ExpPopupService(
    IConfigService configService, ProfileService profileService, ICommonProgress commonProgress, ExpPopupController popup,
    GlobalRewardsService rewardsService, IRewardsScreen rewardsScreen, MutedPopups muted) : IInitializable, IDisposable
{
    private Task _showing = Task.CompletedTask;

    private int FirstUnpaidLevel
    {
        get => commonProgress.Model.ProfileData.FirstUnpaidLevel;
        set
        {
            commonProgress.Model.ProfileData.FirstUnpaidLevel = value;
            commonProgress.SaveData(true);
        }
    }

    private bool CanShow => configService.ExpEnabled && FirstUnpaidLevel > 0 && FirstUnpaidLevel < commonProgress.GetProfileLevel();

    public void Initialize() => profileService.OnProfileLevelUp += OnProfileLevelUp;

    public void Dispose() => profileService.OnProfileLevelUp -= OnProfileLevelUp;

    /// <summary>Ends when nothing is owed any more.</summary>
    public Task TryShowExpPopup() => _showing.IsCompleted ? _showing = PayWhatIsOwed() : _showing;

    private void OnProfileLevelUp(PlaceType placeType, int from, int to)
    {
        if (FirstUnpaidLevel == 0 || FirstUnpaidLevel > from)
            FirstUnpaidLevel = from;
        if (!placeType.DefersLevelUp() && !muted.Contains(PopupStep.Experience))
            TryShowExpPopup().Forget();
    }

    /// <summary>The level can rise again while the popup is open.</summary>
    private async Task PayWhatIsOwed()
    {
        while (CanShow)
        {
            await rewardsScreen.UntilTaken();
            var level = commonProgress.GetProfileLevel();
            var rewards = profileService.GetRewards(FirstUnpaidLevel, level);
            await popup.ShowPopup(rewards);
            FirstUnpaidLevel = level < commonProgress.GetProfileLevel() ? level : 0;
            rewardsService.ApplyReward(rewards);
        }
    }
}
