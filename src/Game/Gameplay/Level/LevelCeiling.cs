using System.Numerics;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Level;

/// <summary>Keeps enemies from climbing over the hero: a lid that follows his head.</summary>
public sealed class LevelCeiling : Component, IUpdate
{
    private Body _rigidbody = null!;
    private PlayerOnTower? _hero;

    public void StartMoveCeiling(PlayerOnTower hero) => _hero = hero;

    public void Update()
    {
        if (!Exists(_hero))
            return;
        var part = Math.Clamp(World.Clock.Delta, 0, 1);
        _rigidbody.MoveTo(Vector2.Lerp(_rigidbody.Position, _hero.TopPos.Position, part));
    }

    protected override void OnStart() => _rigidbody = Node.Need<Body>();
}
