using System.Globalization;
using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Services.Icons;
using Zorvel.Ui.Buttons;

namespace Zorvel.Shop.Portals;

/// <summary>Opens the portal in one size: for its price if the player has that, else for one of the day's videos.</summary>
public sealed class ShopPurchaseButton : RewardButton
{
    [Inject] private readonly PortalService _portals = null!;
    [Inject] private readonly IIconService _icons = null!;
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly HardCurrencyService _gems = null!;

    private PortalType _portalType;
    private LootBoxSizeType _size;
    private Action<PortalRoll>? _clickCallback;
    private bool _isForVideo;

    public required Label RollText { get; init; }

    public required Node PriceGroup { get; init; }

    public required Label PriceText { get; init; }

    public required Image CurrencyIcon { get; init; }

    /// <summary>Seen in place of the price while a video pays.</summary>
    public required IReadOnlyList<Node> AdObjects { get; init; }

    public required Label AdCounterText { get; init; }

    public bool CanPurchaseForCurrency { get; private set; }

    protected override string AdsPlacement => "ad_rewarded_portalRoll";

    public void Refresh(PortalType portalType, LootBoxSizeType size, Action<PortalRoll> clickCallback)
    {
        (_portalType, _size, _clickCallback) = (portalType, size, clickCallback);
        ResolveState();
    }

    public override void TrackRewardOffer()
    {
        if (_isForVideo && IsVisibleAndInteractable)
            base.TrackRewardOffer();
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        _gems.OnAmountUpdated += ResolveState;
    }

    protected override void OnDestroy()
    {
        _gems.OnAmountUpdated -= ResolveState;
        base.OnDestroy();
    }

    protected override void OnButtonClicked()
    {
        ResolveState();
        if (_isForVideo)
            base.OnButtonClicked();
        else
            _clickCallback?.Invoke(new(_portalType, _size, ForReward: false));
    }

    protected override void OnRewardReceived()
    {
        _portals.MarkFreeRollRewardTaken(_portalType, _size);
        _clickCallback?.Invoke(new(_portalType, _size, ForReward: true));
    }

    private void ResolveState()
    {
        if (_clickCallback == null || _portals.GetTargetLootBoxData(_portalType, _size) is not { } data)
            return;
        CanPurchaseForCurrency = _portals.CanPurchaseLootBox(_portalType, _size);
        _isForVideo = _portals.HasFreeRollReward(_portalType, _size) && !CanPurchaseForCurrency;
        RollText.Text = $"{_localization.Localize(Localization.Menu.ROLL)} x{data.Rolls(_isForVideo)}";
        PriceText.Text = data.PriceData.Price.ToString(CultureInfo.InvariantCulture);
        CurrencyIcon.Sprite = _icons.GetCurrencyIconForReward(data.PriceData.CurrencyType);
        AdCounterText.Text = $"{_portals.GetAvailableForAdsCount(_portalType, _size)}/{data.ForRewardCount}";
        PriceGroup.SetActive(!_isForVideo);
        foreach (var node in AdObjects)
            node.SetActive(_isForVideo);
        SetActiveState(CanPurchaseForCurrency || _isForVideo);
    }
}

/// <summary>The two buttons under a portal. The big one grows to the largest size that the player can pay.</summary>
public sealed class RollButtons : UiComponent
{
    [Inject] private readonly PortalService _portals = null!;

    public required ShopPurchaseButton BuySmallButton { get; init; }

    public required ShopPurchaseButton BuyBigButton { get; init; }

    public void Refresh(PortalType portalType, Action<PortalRoll> callback)
    {
        var bigSize = _portals.CanPurchaseLootBox(portalType, LootBoxSizeType.X1000) ? LootBoxSizeType.X1000
            : _portals.CanPurchaseLootBox(portalType, LootBoxSizeType.X100) ? LootBoxSizeType.X100
            : LootBoxSizeType.Big;
        BuySmallButton.Refresh(portalType, LootBoxSizeType.Small, callback);
        BuyBigButton.Refresh(portalType, bigSize, callback);
    }

    /// <summary>Whichever button asked for the video.</summary>
    public void StopRewardLoading() => BuySmallButton.StopRewardLoading();

    public void TrackRewardOffer()
    {
        BuySmallButton.TrackRewardOffer();
        BuyBigButton.TrackRewardOffer();
    }
}
