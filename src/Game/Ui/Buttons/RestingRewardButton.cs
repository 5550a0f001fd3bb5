using Zorvel.Ui.Widgets;

namespace Zorvel.Ui.Buttons;

/// <summary>Rests for a while after each reward, also across restarts of the game.</summary>
public abstract class RestingRewardButton(string cooldownKey) : RewardButton
{
    private string _adsKey = "";

    public required CooldownTimer CooldownTimer { get; init; }

    /// <summary>Seen while the button rests.</summary>
    public List<Node> TimerOnObjects { get; init; } = [];

    protected override string AdsPlacement => _adsKey;

    protected override bool TicketsGroupEnabled => !CooldownTimer.IsTimerRunning && AdsTicketsService.HasEnoughTickets;

    protected override bool RewardLoaderEnabled => !CooldownTimer.IsTimerRunning && !AdsTicketsService.HasEnoughTickets;

    /// <summary>A tap on one that rests must not reach the battle behind it.</summary>
    protected override bool CatchesWhileLocked => true;

    /// <summary>Each mode has a placement of its own.</summary>
    public void SetKey(string adsKey) => _adsKey = adsKey;

    public override void TrackRewardOffer()
    {
        if (!CooldownTimer.IsTimerRunning && IsVisibleAndInteractable)
            base.TrackRewardOffer();
    }

    protected override void OnStart()
    {
        CooldownTimer.OnCooldownStateChanged += UpdateCooldownView;
        CooldownTimer.ContinueTimerIfExist(cooldownKey);
    }

    protected void Rest(float minutes) => CooldownTimer.StartTimer(cooldownKey, World.Clock.Now.AddMinutes(minutes));

    private void UpdateCooldownView(bool isCooldown)
    {
        IsLocked = isCooldown;
        TimerOnObjects.ForEach(node => node.SetActive(isCooldown));
        if (isCooldown)
        {
            CooldownTimer.Show();
            return;
        }
        CooldownTimer.Hide();
        Refresh();
    }
}
