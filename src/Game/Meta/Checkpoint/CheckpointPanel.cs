using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Fuel;
using Zorvel.Services;
using Zorvel.Ui.Buttons;

namespace Zorvel.Meta.Checkpoint;

/// <summary>Offers the jump to a checkpoint for a few seconds, beside the running battle.</summary>
public sealed class CheckpointPanel : BaseWindow
{
    [Inject] private readonly ILocalization _localization = null!;

    private bool _forAds;

    /// <summary>The player wants to jump; if it takes a video, he has watched it.</summary>
    public event Action? OnGoToStageClicked;

    public required BaseButton DefaultButton { get; init; }

    public required DefaultRewardButton RewardButton { get; init; }

    /// <summary>The battle has no other place that tells how much fuel there is.</summary>
    public required FuelCounterUI FuelCounter { get; init; }

    public required Label FuelForStart { get; init; }

    public required Label GoToText { get; init; }

    public required Label CoinsReward { get; init; }

    public required Label EnergyReward { get; init; }

    public required Node FlagImage { get; init; }

    public required Node BossImage { get; init; }

    public required ProgressBar TimeoutFillImage { get; init; }

    public required ClipPlayer Anim { get; init; }

    /// <param name="forAds">The jump costs a video, not fuel.</param>
    public void Init(bool forAds)
    {
        _forAds = forAds;
        RewardButton.Node.SetActive(forAds);
        DefaultButton.Node.SetActive(!forAds);
        FuelCounter.Node.SetActive(!forAds);
    }

    public void Show(CheckpointTerms terms)
    {
        GoToText.Text = _localization.Localize(terms.IsToBoss ? Localization.Menu.BOSS : Localization.MainUI.GO_TO_STAGE, terms.StageIndex + 1);
        FlagImage.SetActive(!terms.IsToBoss);
        BossImage.SetActive(terms.IsToBoss);
        FuelForStart.Text = $"{terms.FuelPrice}";
        CoinsReward.Text = $"+{NumbersConverter.Convert(terms.Gold)}";
        EnergyReward.Text = $"+{terms.Energy}";
        SetTimeoutFillImage(1);
        Anim.Play();
        if (_forAds)
            RewardButton.TrackRewardOffer();
        Show();
    }

    public void SetTimeoutFillImage(float fillAmount) => TimeoutFillImage.Value = fillAmount;

    public void StopRewardLoading()
    {
        if (_forAds)
            RewardButton.StopRewardLoading();
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        DefaultButton.OnClicked += OnStartClicked;
        RewardButton.OnRewardReceivedEvent += OnStartClicked;
    }

    private void OnStartClicked() => OnGoToStageClicked?.Invoke();
}
