/*
 * Plays a short animation of a given text in real time and returns its tween, so the caller can
 * wait for it or stop it.
 */
namespace Zorvel.Meta.Profile;

/// <summary>A number of experience that swells, rises and fades.</summary>
public sealed class ExpRewardElementView : UiComponent
{
    public required Label Count { get; init; }

    public required CanvasGroup CanvasGroup { get; init; }

    public Tween Play(string count)
    {
        Count.Text = count;
        CanvasGroup.Alpha = 0.3f;
        // The fade starts at 0.95 s and lasts 0.5 s, ending with the rise at 1.45 s. The rise
        // counts from the present position.
        return World.Tweens.Sequence().InRealTime().LinkedTo(this)
            .Insert(0, Rect.TweenAnchoredY(Rect.AnchoredPosition.Y + 100, 1.45f).Ease(Ease.InSine))
            .Insert(0, Node.Scaled(0.3f).TweenScale(1, 0.25f))
            .Insert(0, CanvasGroup.TweenAlpha(1, 0.2f))
            .Insert(0.95f, CanvasGroup.TweenAlpha(0.1f, 0.5f));
    }
}
