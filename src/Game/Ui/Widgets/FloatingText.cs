namespace Zorvel.Ui.Widgets;

/// <summary>A short confirmation that rises and fades, also while the game stands still.</summary>
public sealed class FloatingText : UiComponent
{
    public required Label Text { get; init; }

    public Easing Curve { get; init; } = Ease.OutQuad;

    public float TweenTimeScale { get; set; } = 1;

    private CanvasGroup Group => Get<CanvasGroup>() ?? Node.Add<CanvasGroup>();

    public void Localize(string text) => Text.Text = text;

    public Tween PlayAnimation() => World.Tweens.Sequence().InRealTime().AtPace(TweenTimeScale).LinkedTo(this)
        .Insert(0, Rect.TweenAnchoredY(Rect.AnchoredPosition.Y + 60, 1.5f).Ease(Curve))
        .Insert(0, Group.TweenAlpha(1, 0.2f))
        .Insert(1.2f, Group.TweenAlpha(0.1f, 0.3f));

    public async Task PlayAnimationWithSelfDestroy(string? localizedText, float? timeScale = null)
    {
        if (!string.IsNullOrEmpty(localizedText))
        {
            TweenTimeScale = timeScale ?? TweenTimeScale;
            Localize(localizedText);
            await PlayAnimation();
        }
        Node.Destroy();
    }

    protected override void OnCreate() => Group.Alpha = 0.3f;
}
