using System.Numerics;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Level;

/// <summary>The root of a running level.</summary>
public sealed class LevelData : Component
{
    public required ParallaxController Parallax { get; init; }

    public required RoadsHolder Roads { get; init; }

    public required LevelCeiling Ceiling { get; init; }

    public required ShadowsPool ShadowsPool { get; init; }

    public required EffectsHolder RoadEffectsPool { get; init; }

    /// <summary>Carries the scenery.</summary>
    public required Node ContentTransform { get; init; }

    public required Node EnemyTowersParent { get; init; }

    /// <summary>Where enemy towers stand.</summary>
    public required Node RoadBottomPoint { get; init; }
}

/// <summary>What holes, flames and other traces on the road hang on.</summary>
public sealed class EffectsHolder : Component
{
    public required Node RoadHitBulletEffectRoot { get; init; }

    public void SetSortingLayer(int order) => Node.Need<SortingGroup>().Order = order;
}

/// <summary>The root of a level's scenery.</summary>
public sealed class LevelVariant : Component
{
    public void SetSortingOrder(int order) => Node.Need<SortingGroup>().Order = order;
}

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
