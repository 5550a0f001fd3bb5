using System.Numerics;
using Zorvel.Modes;

namespace Zorvel.Gameplay.Level;

/// <summary>Keeps enemies from climbing over the hero: a lid that follows his head.</summary>
public sealed class LevelCeiling : Component, IUpdate
{
    [Inject] private readonly IZorvelRuntimeService _zorvelRuntimeService = null!;

    private Body _rigidbody = null!;
    private bool _isMoving;

    public void StartMoveCeiling() => _isMoving = true;

    public void Update()
    {
        if (!_isMoving || !Exists(_zorvelRuntimeService.Player))
            return;
        var part = Math.Clamp(World.Clock.Delta, 0, 1);
        _rigidbody.MoveTo(Vector2.Lerp(_rigidbody.Position, _zorvelRuntimeService.Player.TopPos.Position, part));
    }

    protected override void OnStart() => _rigidbody = Node.Need<Body>();
}
