using System.Numerics;
using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Towers;

/// <summary>Brings the hero to the tower through a portal above it, and away through one beside it.</summary>
public sealed class PortalHandleComponent : Component
{
    public static readonly Vector2 StartPlace = new(0, 10);
    public static readonly Vector2 FinishPlace = new(4.3f, 0);

    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly Container _container = null!;

    private Portal? _currentPortal;

    public required Template Portal { get; init; }

    public PlayerOnTower? PlayerOnTower { get; set; }

    private bool IsPlayerAlive => PlayerOnTower is { HealthComponent.IsAlive.Value: true };

    public void LevelStartPortal()
    {
        if (!IsPlayerAlive)
            return;
        Open(StartPlace, isStart: true, rotation: 180, Node.Root);
        PlayerOnTower!.JumpFromPortal();
    }

    public void OpenPortalAndJump()
    {
        if (IsPlayerAlive)
            JumpIntoPortal().Forget();
    }

    private async Task JumpIntoPortal()
    {
        Open(FinishPlace, isStart: false, rotation: 0, parent: null);
        await World.Waits.NextFrame(DestroyToken);
        PlayerOnTower!.JumpIntoPortal();
    }

    private void Open(Vector2 place, bool isStart, float rotation, Node? parent)
    {
        if (Exists(_currentPortal))
            _currentPortal.Node.Destroy();
        _currentPortal = _container.Spawn<Portal>(Portal, parent, Node.Position + place, rotation);
        _currentPortal.OpenPortal(isStart, _audioService);
    }
}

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
            audioService.PlaySound(UISoundType.Portal, at: Node);
        Animation.Play(isStart ? OpenClip : CloseClip);
        GoWhenDone().Forget();
    }

    private async Task GoWhenDone()
    {
        await World.Waits.While(() => Animation.IsPlaying, DestroyToken);
        Node.Destroy();
    }
}

/// <summary>Brings the hero from the portal in the air down to his place, and from there into the one on the road.</summary>
public sealed class PortalLeap : Component
{
    /// <summary>How high the middle of the portal on the road lies.</summary>
    public const float FinishHeight = 2.1f;

    private const float AppearSeconds = 0.25f;
    private const float FallSeconds = 0.45f;
    private const float LeapSeconds = 0.7f;
    private const float LeapHeight = 1.5f;

    /// <summary>What leaps, standing at rest in the middle of this component's node.</summary>
    public required Node Leaper { get; init; }

    /// <summary>Called by the hero's clip when he comes.</summary>
    public void FallFromPortal()
    {
        Leaper.Position = Node.Position with { Y = Tower.Y + PortalHandleComponent.StartPlace.Y };
        Leaper.LocalScale = Vector2.Zero;
        Leaper.TweenScale(1, AppearSeconds);
        Leaper.TweenLocalPosition(Vector2.Zero, FallSeconds).Ease(Ease.InQuad).After(AppearSeconds);
    }

    /// <summary>Called by the hero's clip when he leaves.</summary>
    public void LeapIntoPortal()
    {
        Leaper.Jump(Tower + PortalHandleComponent.FinishPlace + new Vector2(0, FinishHeight), LeapHeight, 1, LeapSeconds).Ease(Ease.Linear);
        Leaper.TweenScale(0, LeapSeconds).Ease(Ease.InCubic);
    }

    private Vector2 Tower => Node.GetInParents<Tower>()?.Node.Position ?? Node.Position;
}
