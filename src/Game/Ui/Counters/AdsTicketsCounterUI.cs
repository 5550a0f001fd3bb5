using System.Globalization;
using Zorvel.Framework.Ui;
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Counters;

/// <summary>The tickets of a player who has some, on one page.</summary>
public sealed class AdsTicketsCounterUI : BaseUIItem
{
    [Inject] private readonly AdsTicketsService _adsTicketsService = null!;
    [Inject] private readonly AdsTicketsCurrencyService _adsTicketsCurrencyService = null!;
    [Inject] private readonly RedirectUIService _redirectUIService = null!;

    public required Label CounterText { get; init; }

    /// <summary>Leads to the shop's tickets.</summary>
    public required BaseButton RedirectButton { get; init; }

    public required SpentTicketsCounterAnimator SpentAnimator { get; init; }

    protected override void OnAwake()
    {
        RedirectButton.OnClicked += () => _redirectUIService.RedirectToTicketsPurchasePlace().Forget();
        _adsTicketsCurrencyService.OnAfterSpend += OnAfterSpend;
        _adsTicketsCurrencyService.OnAmountUpdated += Refresh;
        Refresh();
    }

    protected override void OnDestroy()
    {
        _adsTicketsCurrencyService.OnAfterSpend -= OnAfterSpend;
        _adsTicketsCurrencyService.OnAmountUpdated -= Refresh;
    }

    private void Refresh()
    {
        Node.SetActive(_adsTicketsService.HasEnoughTickets);
        CounterText.Text = _adsTicketsCurrencyService.Amount.ToString(CultureInfo.InvariantCulture);
    }

    private void OnAfterSpend(long amount) => SpentAnimator.Spend(amount, CounterText.Size);
}

/// <summary>Lets the number of spent tickets drop out of their counter.</summary>
public sealed class SpentTicketsCounterAnimator : UiComponent
{
    private const float Seconds = 0.9f;
    private const float Drop = 100;

    public required Label SpendText { get; init; }

    public void Spend(long amount, float textSize)
    {
        World.Tweens.Kill(this);
        (SpendText.Text, SpendText.Size, SpendText.Alpha) = ($"-{amount}", textSize, 1);
        Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = 0 };
        World.Tweens.Sequence()
            .Append(Rect.TweenAnchoredY(-Drop, Seconds).Ease(Ease.OutCubic))
            .Join(SpendText.TweenAlpha(0, Seconds).Ease(Ease.InCubic))
            .InRealTime()
            .Of(this);
    }
}
