/*
 * Checks the name before a video is asked for: an invalid one stops the click, a changed one goes
 * on to the base button, and an unchanged one counts as rewarded at once.
 */
using Zorvel.Ui.Buttons;

namespace Zorvel.Meta.Profile;

/// <summary>Asks for a video only for a name that is valid and new.</summary>
public sealed class ConfirmRenameRewardButton : RewardButton
{
    public event Action? OnRewardReceivedEvent;

    public required UsernamePresenter UsernamePresenter { get; init; }

    protected override string AdsPlacement => "ad_rewarded_renaming";

    protected override void OnRewardReceived() => OnRewardReceivedEvent?.Invoke();

    protected override void OnButtonClicked()
    {
        if (!UsernamePresenter.Validate())
            return;
        if (UsernamePresenter.NameWasChanged)
            base.OnButtonClicked();
        else
            OnRewardReceived();
    }
}
