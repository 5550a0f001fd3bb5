using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Shop.Store;
using Zorvel.Ui.Buttons;

namespace Zorvel.Shop.Window;

/// <summary>Takes a gift: once a day for nothing, then for videos or tickets, and when those are used up it counts down to midnight.</summary>
public sealed class BuyCurrencyButton : RewardButton
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly FreeRewardedService _freeRewardedService = null!;

    private ShopData? _product;
    private Action? _buyCallback;

    /// <summary>Seen while the next take costs nothing.</summary>
    public required IReadOnlyList<Node> FreeObjects { get; init; }

    /// <summary>Seen while it costs a video or a ticket.</summary>
    public required Node AdsGroup { get; init; }

    /// <summary>The takes that are left today.</summary>
    public required Label CounterText { get; init; }

    public required Label TimerText { get; init; }

    /// <summary>Today's takes are used up.</summary>
    public bool IsCooldown { get; private set; }

    public bool IsFree { get; private set; }

    protected override string AdsPlacement => _product?.Type == ShopType.RewardFuel ? "ad_rewarded_getFuel" : "ad_rewarded_getGems";

    public void Refresh(ShopData shopData, Action buyCallback)
    {
        (_product, _buyCallback) = (shopData, buyCallback);
        ShowFace(shopData);
    }

    public override void TrackRewardOffer()
    {
        if (!IsCooldown && IsVisibleAndInteractable)
            base.TrackRewardOffer();
    }

    protected override void OnEnable() => StartRoutine(CountDown());

    protected override void OnButtonClicked()
    {
        if (_product is not { } product)
            return;
        if (!IsFree)
        {
            base.OnButtonClicked();
            return;
        }
        _freeRewardedService.MarkFreeViewed(product);
        Grant(product);
    }

    protected override void OnRewardReceived()
    {
        _freeRewardedService.MarkFreeRewardTaken(_product!);
        Grant(_product!);
    }

    /// <summary>The face changes at once: a second tap before the gift is shown must not find the same take.</summary>
    private void Grant(ShopData product)
    {
        ShowFace(product);
        _buyCallback?.Invoke();
    }

    private void ShowFace(ShopData product)
    {
        IsCooldown = !_freeRewardedService.HasFreeReward(product);
        IsFree = !IsCooldown && _freeRewardedService.IsFreeFirstViewed(product);
        foreach (var node in FreeObjects)
            node.SetActive(IsFree);
        AdsGroup.SetActive(!IsFree && !IsCooldown);
        CounterText.Text = $"{_freeRewardedService.GetAvailableAdsCount(product)}/{product.RewardCount}";
        SetActiveState(!IsCooldown);
        if (IsCooldown)
            Tick(product);
    }

    private IEnumerator<Pause> CountDown()
    {
        while (true)
        {
            yield return Pause.Seconds(1);
            if (IsCooldown)
                Tick(_product!);
        }
    }

    private void Tick(ShopData product)
    {
        var left = _freeRewardedService.GetLeftTime(product);

        // Somebody else may have asked first after midnight, and so have begun the new day unannounced.
        if (_freeRewardedService.HasFreeReward(product))
            ShowFace(product);
        else
            TimerText.Text = LocalizationUtility.GetNormalizedTimer(left, _localization, needSeconds: true);
    }
}
