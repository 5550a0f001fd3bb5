namespace Zorvel.Ui.PreLevel;

/// <summary>Lets things that stand side by side come one after the other.</summary>
public sealed class DelayedAnimationComponent : Component
{
    public required ClipPlayer ShowAnim { get; init; }

    public void Play(float delay) => PlayAnimation(delay).Forget();

    public async Task PlayAnimation(float delay)
    {
        ShowAnim.Play();
        ShowAnim.Speed = 0;
        await World.Waits.Seconds(delay, DestroyToken);
        ShowAnim.Speed = 1;
    }
}
