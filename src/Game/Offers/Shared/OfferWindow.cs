using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;

namespace Zorvel.Offers;

/// <summary>A window that wants to sell something. It lives for one showing, see <see cref="OfferPopups"/>.</summary>
public abstract class OfferWindow : BaseWindow
{
    /// <summary>In real time, so that the button comes even while the game stands still.</summary>
    private const float CloseButtonDelay = 2.5f;

    private const float CloseButtonFade = 0.5f;

    [Inject] private readonly IAudioService _audioService = null!;

    public required BaseButton CloseButton { get; init; }

    /// <summary>Whether the player asked for it; else it came by itself.</summary>
    public bool IsOpenedByPlayer { get; private set; }

    /// <summary>Whether it has been shown and has faded out again.</summary>
    public bool IsClosed { get; private set; }

    /// <summary>Whether the game stands still behind it; asked when it opens.</summary>
    protected virtual bool StopsTheGame => false;

    /// <summary>Whether the close button of a window that came by itself comes late.</summary>
    protected virtual bool HoldsCloseButtonBack => true;

    public void Open(bool byPlayer)
    {
        IsOpenedByPlayer = byPlayer;
        _audioService.PopupFilterSounds();
        if (!byPlayer && HoldsCloseButtonBack)
            DelayShowCloseButton().Forget();
        HideImmediately();
        Show();
        if (StopsTheGame)
            GamePause.Take();
        OnOpened();
    }

    public void Close()
    {
        if (!Exists(this) || !IsShown)
            return;
        OnClosing();
        _audioService.PopupDisableFilter();
        Hide(() => IsClosed = true);
    }

    /// <summary>The time to fill it.</summary>
    protected abstract void OnOpened();

    /// <summary>Once, with or without a purchase.</summary>
    protected virtual void OnClosing()
    {
    }

    protected override void AssignCloseButtons() => CloseButton.OnClicked += Close;

    /// <summary>One that was closed leaves the sound alone: the next popup may be open by now.</summary>
    protected override void OnDestroy()
    {
        if (IsShown)
            _audioService.PopupDisableFilter();
    }

    private async Task DelayShowCloseButton()
    {
        CloseButton.HideImmediately();
        await World.Waits.RealSeconds(CloseButtonDelay, DestroyToken);
        CloseButton.ShowImmediately();
        CloseButton.CanvasGroup.Alpha = 0;
        await CloseButton.CanvasGroup.TweenAlpha(1, CloseButtonFade).InRealTime();
    }
}
