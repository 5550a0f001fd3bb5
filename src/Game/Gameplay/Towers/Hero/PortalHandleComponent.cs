using System.Numerics;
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
