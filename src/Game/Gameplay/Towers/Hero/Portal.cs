using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Towers;

/// <summary>A portal that opens for a moment and goes by itself.</summary>
public sealed class Portal : Component
{
    public const string OpenClip = "open";
    public const string CloseClip = "close";

    /// <summary>Has both clips by these names.</summary>
    public required ClipPlayer Animation { get; init; }

    /// <param name="isStart">The hero comes out of it instead of leaving through it.</param>
    public void OpenPortal(bool isStart, IAudioService audioService)
    {
        if (isStart)
            audioService.PlaySound(UISoundType.Portal);
        Animation.Play(isStart ? OpenClip : CloseClip);
        GoWhenDone().Forget();
    }

    private async Task GoWhenDone()
    {
        await World.Waits.While(() => Animation.IsPlaying, DestroyToken);
        Node.Destroy();
    }
}
