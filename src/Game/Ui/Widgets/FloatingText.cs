namespace Zorvel.Ui.Widgets;

/// <summary>A few words that rise and fade, in real time.</summary>
public sealed class FloatingText : UiComponent
{
    private const float Rise = 60;
    private const float Seconds = 1.5f;
    private const float FadeInSeconds = 0.2f;
    private const float FadeOutSeconds = 0.3f;

    public required Label Text { get; init; }

    public required CanvasGroup CanvasGroup { get; init; }

    /// <param name="timeScale">Above 1 it is over sooner.</param>
    public async Task PlayAnimationWithSelfDestroy(string? localizedText, float timeScale = 1)
    {
        if (!string.IsNullOrEmpty(localizedText))
        {
            (Text.Text, CanvasGroup.Alpha) = (localizedText, 0.3f);
            CanvasGroup.TweenAlpha(1, FadeInSeconds / timeScale).InRealTime();
            CanvasGroup.TweenAlpha(0.1f, FadeOutSeconds / timeScale).After((Seconds - FadeOutSeconds) / timeScale).InRealTime();
            await Rect.TweenAnchoredY(Rise, Seconds / timeScale).Relative().InRealTime();
        }
        Node.Destroy();
    }
}
