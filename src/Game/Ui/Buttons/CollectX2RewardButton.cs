namespace Zorvel.Ui.Buttons;

/// <summary>Doubles what was collected; its window says at which place of the game.</summary>
public sealed class CollectX2RewardButton : RewardButton
{
    private string _adsKey = "";

    public event Action? OnRewardReceivedEvent;

    protected override string AdsPlacement => _adsKey;

    public void SetKey(string adsKey) => _adsKey = adsKey;

    protected override void OnRewardReceived()
    {
        InvokeAdsShowed();
        OnRewardReceivedEvent?.Invoke();
    }
}
