/*
 * Lifts a text by 60 units and destroys its node at the end, so an instance serves for one
 * message.
 */
namespace Zorvel.Ui.Widgets;

/// <summary>A short confirmation that rises and fades, also while the game stands still.</summary>
public sealed class FloatingText : UiComponent
{
    public required Label Text { get; init; }

    private CanvasGroup Group => Get<CanvasGroup>() ?? Node.Add<CanvasGroup>();

    public async Task PlayAnimationWithSelfDestroy(string text, float pace = 1)
    {
        Text.Text = text;
        // At pace 1 it brightens until 0.2 s and dims from 1.2 s, ending together with the rise at
        // 1.5 s.
        await World.Tweens.Sequence().InRealTime().AtPace(pace).LinkedTo(this)
            .Insert(0, Rect.TweenAnchoredY(Rect.AnchoredPosition.Y + 60, 1.5f).Ease(Ease.OutQuad))
            .Insert(0, Group.TweenAlpha(1, 0.2f))
            .Insert(1.2f, Group.TweenAlpha(0.1f, 0.3f));
        Node.Destroy();
    }

    protected override void OnCreate() => Group.Alpha = 0.3f;
}
