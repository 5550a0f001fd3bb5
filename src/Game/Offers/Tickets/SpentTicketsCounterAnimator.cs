/*
 * Shows a spent amount as a number that falls 100 units and fades out within 0.9 seconds.
 */
namespace Zorvel.Offers.Tickets;

/// <summary>Lets the number of spent tickets drop out of their counter.</summary>
public sealed class SpentTicketsCounterAnimator : UiComponent
{
    private const float Seconds = 0.9f;
    private const float Drop = 100;

    public required Label SpendText { get; init; }

    public void Spend(long amount, float textSize)
    {
        // A spend during a running drop ends that drop first, or two tweens would move the same
        // label.
        World.Tweens.Kill(this);
        (SpendText.Text, SpendText.Size, SpendText.Alpha) = ($"-{amount}", textSize, 1);
        // The last drop may have stopped anywhere down to -100.
        Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = 0 };
        World.Tweens.Sequence()
            .Append(Rect.TweenAnchoredY(-Drop, Seconds).Ease(Ease.OutCubic))
            .Join(SpendText.TweenAlpha(0, Seconds).Ease(Ease.InCubic))
            .InRealTime()
            .Of(this);
    }
}
