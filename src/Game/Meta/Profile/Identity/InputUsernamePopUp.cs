/*
 * Lets the player type a new name and stores it through PlayerService. Show offers one of two
 * buttons, depending on WasRenamed: the free one confirms on its click, the other when it reports
 * its reward. Submitting the text clicks whichever is active, so all ways end in Confirm, which
 * checks the name, stores it if it is new and hides the window.
 */
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Ui.Buttons;

namespace Zorvel.Meta.Profile;

/// <summary>Renames the player: the first time for free, then for a video.</summary>
public sealed class InputUsernamePopUp : BaseWindow
{
    [Inject] private readonly PlayerService _playerService = null!;
    [Inject] private readonly ICommonProgress _commonProgress = null!;

    public required UsernamePresenter UsernamePresenter { get; init; }

    public required BaseButton ConfirmButtonFree { get; init; }

    public required ConfirmRenameRewardButton ConfirmButtonReward { get; init; }

    public override void Show(Action? callback = null)
    {
        base.Show(callback);
        UsernamePresenter.Init(_playerService.DisplayName);
        UsernamePresenter.Focus();
        var costsVideo = _commonProgress.Model.ProfileData.WasRenamed;
        ConfirmButtonFree.Node.SetActive(!costsVideo);
        ConfirmButtonReward.Node.SetActive(costsVideo);
        if (costsVideo)
            ConfirmButtonReward.TrackRewardOffer();
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        ConfirmButtonFree.OnClicked += Confirm;
        ConfirmButtonReward.OnRewardReceivedEvent += Confirm;
        // The button is chosen at the moment of submitting, because Show switches the two each
        // time. Going through Click keeps the Enter key from getting round the video.
        UsernamePresenter.InputText.Submitted += () => (ConfirmButtonFree.Node.IsActive ? ConfirmButtonFree : ConfirmButtonReward).Click();
    }

    protected override void OnHiding()
    {
        base.OnHiding();
        ConfirmButtonReward.StopRewardLoading();
        UsernamePresenter.Blur();
    }

    private void Confirm()
    {
        // The free button comes here without an earlier check. On an invalid name the window stays
        // open.
        if (!UsernamePresenter.Validate())
            return;
        // Setting DisplayName counts as a renaming, so an unchanged name must not reach it, or it
        // would use up the free one.
        if (UsernamePresenter.NameWasChanged)
            _playerService.DisplayName = UsernamePresenter.CurrentUsername;
        Hide();
    }
}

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
        // An unchanged name skips the video but still raises the event, so that Confirm runs and
        // closes the window.
        if (UsernamePresenter.NameWasChanged)
            base.OnButtonClicked();
        else
            OnRewardReceived();
    }
}
