using Zorvel.Framework.Extensions;
using Zorvel.Framework.Vexo;

namespace Zorvel.Framework.Startup;

/// <summary>The bar that tells how far the start has come. It outlives the loading screen, unseen.</summary>
public sealed class ProgressComponent : UiComponent
{
    /// <summary>Of one run of the bar.</summary>
    private const float TIME_IN_SECONDS = 30;

    private CancellationTokenSource? _cts;

    /// <summary>That of the game that runs here, if it is still there.</summary>
    public static ProgressComponent? Instance => World.Current.Scenes.Find<ProgressComponent>();

    public required Label TitleText { get; init; }
    public required Label SubTitle { get; init; }
    public required Label ProgressText { get; init; }
    public required ProgressBar ProgressFill { get; init; }
    public required CanvasGroup CanvasGroup { get; init; }

    /// <summary>Takes the place of the bar when the game cannot start.</summary>
    public required Label FailureText { get; init; }

    /// <summary>The last title; it goes along with a call for help.</summary>
    public string ExtraText { get; private set; } = "";

    public void Show() => CanvasGroup.Alpha = 1;

    public void Hide()
    {
        CanvasGroup.Alpha = 0;
        _cts.CancelAndDisposeSafe();
        _cts = null;
    }

    public void SetProgressText(string key, params string[] values) => TitleText.Text = ExtraText = VexoKit.getLocalizedString(key, values);

    /// <param name="value">From 0 to 1.</param>
    public void SetProgressValue(float value)
    {
        ProgressText.Text = $"{(int)(value * 100)}%";
        ProgressFill.Value = value;
    }

    /// <summary>Tells a player who still waits for the game what keeps it from coming.</summary>
    public void ShowFailure(Exception error)
    {
        if (CanvasGroup.Alpha <= 0 && LoadingScreenComponent.Instance == null)
            return;
        Show();
        _cts.CancelAndDisposeSafe();
        _cts = null;
        ProgressFill.Node.SetActive(false);
        SetActiveSubTitle(false);
        SetProgressText(LoadingTexts.FAILED);
        FailureText.Text = error.Message;
        FailureText.Node.SetActive(true);
        ExtraText = $"{TitleText.Text}: {error.Message}";
    }

    public void SetActiveSubTitle(bool active)
    {
        SubTitle.Text = VexoKit.getLocalizedString(LoadingTexts.SLOW);
        SubTitle.Node.SetActive(active);
    }

    /// <summary>Fills the bar slowly, then again and again from its beginning, until it is hidden or filled anew.</summary>
    public async Task LerpProgress(float source, float target)
    {
        _cts.CancelAndDisposeSafe();
        _cts = new CancellationTokenSource();
        if (!await Fill(source, target, _cts.Token).Quietly())
            SetProgressValue(1);
    }

    protected override void OnCreate() => Node.KeepForever();

    private async Task Fill(float source, float target, CancellationToken token)
    {
        SetActiveSubTitle(false);
        for (var elapsed = 0f; elapsed < TIME_IN_SECONDS; await World.Waits.NextFrame(token))
        {
            elapsed += World.Clock.Delta;
            SetProgressValue(source + Math.Min(elapsed / TIME_IN_SECONDS, 1) * (target - source));
        }
        SetProgressValue(target);
        LerpProgress(0, 1).Forget();
        SetActiveSubTitle(true);
    }
}
