using System.Globalization;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Buttons;

namespace Zorvel.Ui.Rewards;

/// <summary>Offers to double the coins of a lost attempt for a video. It decides only how much comes on top.</summary>
public sealed class CoinsX2Panel : BaseWindow
{
    /// <summary>Seconds before the player can say no.</summary>
    private const float ShowSkipButtonDelay = 0.75f;

    [Inject] private readonly InLevelCoinsService _inLevelCoinsService = null!;
    [Inject] private readonly IGlobalRuntimeService _globalRuntimeService = null!;
    [Inject] private readonly AdsTicketsCurrencyService _adsTicketsCurrencyService = null!;

    private bool _canBeTakenByTickets;

    public required Label CoinsText { get; init; }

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

    protected override void OnStart()
    {
        SkipButton.HideImmediately();
        ShowSkipButton().Forget();
    }

    protected override void OnDestroy() => _inLevelCoinsService.OnCoinsInCurrentAttemptUpdated -= SetCoinsText;

    private async Task ShowSkipButton()
    {
        await World.Waits.Seconds(ShowSkipButtonDelay, DestroyToken);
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
    /// <summary>Ends when the player has decided and the screen is gone, with the coins that he gets on top.</summary>
    /// <param name="placement">As the ads know it.</param>
    public async Task<int> Show(string placement)
    {
        var panel = await panelService.GetPanel<CoinsX2Panel>(PanelName.CoinsX2Panel, container);
        panel.Initialize(placement);
        panel.Show();
        await world.Waits.While(() => panel.IsWaitingForAction, panel.DestroyToken);
        var extra = panel.AdditionalAmountWasGet;
        await panel.HideAsync();
        panelService.DestroyPanel<CoinsX2Panel>();
        return extra;
    }
}
