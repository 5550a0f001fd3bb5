namespace Zorvel.Ui.Buttons;

/// <summary>Only tells that its reward was earned.</summary>
public sealed class DefaultRewardButton(string adsPlacement) : RewardButton
{
    public event Action? OnRewardReceivedEvent;

    protected override string AdsPlacement => adsPlacement;

    protected override void OnRewardReceived() => OnRewardReceivedEvent?.Invoke();
}
