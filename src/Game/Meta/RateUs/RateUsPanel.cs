using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Framework.Vexo;

namespace Zorvel.Meta;

/// <summary>Asks for stars, above all other panels. Who gives more than three is led to the game's page in the store.</summary>
public sealed class RateUsPanel : BaseWindow
{
    private const int LeastStarsForReview = 4;
    private const float CloseButtonDelay = 2;

    [Inject] private readonly IPanelService _panelService = null!;

    public required StarsBar Stars { get; init; }

    public required BaseButton RateButton { get; init; }

    public required BaseButton CloseButton { get; init; }

    public override void Show(Action? callback = null)
    {
        Node.Need<Canvas>().Order = (int)UILayerOrder.RateUs;
        base.Show(callback);
        ShowCloseButtonAfterDelay().Forget();
    }

    protected override void OnStart()
    {
        Stars.Rated += () => RateButton.SetActiveState(true);
        RateButton.OnClicked += () => Submit().Forget();
        CloseButton.OnClicked += HideCustomPopUp;
        RateButton.SetActiveState(false);
        CloseButton.HideImmediately();
    }

    private async Task ShowCloseButtonAfterDelay()
    {
        await World.Waits.RealSeconds(CloseButtonDelay, DestroyToken);
        CloseButton.Show();
    }

    /// <summary>What comes next on the home screen waits until the page is closed.</summary>
    private async Task Submit()
    {
        Hide();
        if (Stars.Rating >= LeastStarsForReview)
            await World.Device.Open(VexoKitApp.Instance.ReviewPage);
        HideCustomPopUp();
    }

    private void HideCustomPopUp() => _panelService.DestroyPanel<RateUsPanel>();
}

/// <summary>A row of stars that light up as far as the one that was tapped.</summary>
public sealed class StarsBar : Component
{
    public event Action? Rated;

    /// <summary>From the left.</summary>
    public required IReadOnlyList<StarItem> Stars { get; init; }

    /// <summary>0 until a star is picked.</summary>
    public int Rating { get; private set; }

    protected override void OnStart()
    {
        foreach (var (place, star) in Stars.Index())
            star.OnClicked += () => OnStarSelect(place + 1);
    }

    private void OnStarSelect(int starRating)
    {
        Rating = starRating;
        foreach (var (place, star) in Stars.Index())
            star.SetLit(place < Rating, delay: place * 0.04f);
        Rated?.Invoke();
    }
}

/// <summary>An empty star, over which a full one pops up.</summary>
public sealed class StarItem : BaseButton
{
    public required Node Full { get; init; }

    public void SetLit(bool isLit, float delay)
    {
        Full.KillTweens();
        Full.TweenScale(isLit ? 1 : 0, 0.2f).Ease(isLit ? Ease.OutBack : Ease.InQuad).After(isLit ? delay : 0).InRealTime();
    }
}
