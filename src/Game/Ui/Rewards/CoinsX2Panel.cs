using System.Globalization;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Buttons;

namespace Zorvel.Ui.Rewards;

/// <summary>Offers to double the coins of a lost attempt for a video. It decides only how much comes on top.</summary>
public sealed class CoinsX2Panel : BaseWindow
{
    /// <summary>Seconds before the player can say no.</summary>
    private const float ShowSkipButtonDelay = 0.75f;

    private const float CountUpSeconds = 0.5f;
    private const float DoubledSeconds = 1;
    private const float DoubledSize = 1.45f;

    [Inject] private readonly InLevelCoinsService _inLevelCoinsService = null!;
    [Inject] private readonly IGlobalRuntimeService _globalRuntimeService = null!;
    [Inject] private readonly AdsTicketsCurrencyService _adsTicketsCurrencyService = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    private bool _canBeTakenByTickets;

    public required Label CoinsText { get; init; }

    /// <summary>The coins and their number.</summary>
    public required Node Haul { get; init; }

    public required BaseButton SkipButton { get; init; }

    public required CollectX2RewardButton CollectX2RewardButton { get; init; }

    public bool IsWaitingForAction { get; private set; }

    /// <summary>0 unless the player took the offer.</summary>
    public int AdditionalAmountWasGet { get; private set; }

    public void Initialize(string adsKey)
    {
        CollectX2RewardButton.SetKey(adsKey);
        CollectX2RewardButton.OnRewardReceivedEvent += OnRewardReceived;
        SkipButton.OnClicked += OnCloseClicked;
        _inLevelCoinsService.OnCoinsInCurrentAttemptUpdated += SetCoinsText;
        _canBeTakenByTickets = _adsTicketsCurrencyService.Amount > 0;
    }

    public override void Show(Action? callback = null)
    {
        base.Show(callback);
        SetCoinsText(_inLevelCoinsService.CoinsInCurrentAttempt);
        IsWaitingForAction = true;
        CollectX2RewardButton.TrackRewardOffer();
    }

    /// <summary>Lets the player see what he has now.</summary>
    public Task ShowDoubled()
    {
        SkipButton.Hide();
        CollectX2RewardButton.Hide();
        var coins = _inLevelCoinsService.CoinsInCurrentAttempt;
        CoinsText.DoCounter(coins - AdditionalAmountWasGet, coins, CountUpSeconds).InRealTime().LinkedTo(this);
        Haul.TweenScale(DoubledSize, CountUpSeconds).Ease(Ease.OutBack).InRealTime().LinkedTo(this);
        _audioService.PlaySound(UISoundType.CollectCoinsStuck);
        return World.Waits.RealSeconds(DoubledSeconds, DestroyToken);
    }

    protected override void OnStart()
    {
        SkipButton.HideImmediately();
        ShowSkipButton().Forget();
    }

    protected override void OnDestroy() => _inLevelCoinsService.OnCoinsInCurrentAttemptUpdated -= SetCoinsText;

    private async Task ShowSkipButton()
    {
        await World.Waits.Seconds(ShowSkipButtonDelay, DestroyToken);
        // A ticket may have doubled them by then.
        if (IsWaitingForAction)
            SkipButton.Show();
    }

    private void SetCoinsText(int coins) => CoinsText.Text = coins.ToString(CultureInfo.InvariantCulture);

    private void OnRewardReceived()
    {
        AdditionalAmountWasGet = _inLevelCoinsService.CoinsInCurrentAttempt;
        if (_canBeTakenByTickets)
            _globalRuntimeService.LastX2CoinsTakenByTicket = true;
        IsWaitingForAction = false;
    }

    private void OnCloseClicked()
    {
        AdditionalAmountWasGet = 0;
        CollectX2RewardButton.StopRewardLoading();
        IsWaitingForAction = false;
    }
}

/// <summary>Offers to double the coins of a lost attempt for a video.</summary>
public sealed class CoinsX2Screen(World world, Container container, IPanelService panelService)
{
    /// <summary>Ends when the player has decided and the screen is gone.</summary>
    /// <param name="placement">As the ads know it.</param>
    /// <param name="pay">Takes the coins that come on top, as soon as the player has earned them.</param>
    public async Task Show(string placement, Action<int> pay)
    {
        var panel = await panelService.GetPanel<CoinsX2Panel>(PanelName.CoinsX2Panel, container);
        panel.Initialize(placement);
        panel.Show();
        await world.Waits.While(() => panel.IsWaitingForAction, panel.DestroyToken);
        if (panel.AdditionalAmountWasGet > 0)
        {
            pay(panel.AdditionalAmountWasGet);
            await panel.ShowDoubled();
        }
        await panel.HideAsync();
        panelService.DestroyPanel<CoinsX2Panel>();
    }
}
