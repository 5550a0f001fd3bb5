using System.Numerics;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Tilts a launcher slowly towards the enemy of its last rocket.</summary>
public sealed class RocketRotationComponent : Component, IUpdate
{
    private const float Smooth = 0.02f;

    /// <summary>The lowest block's launcher would else fire into the road.</summary>
    private const float MinRotationAtBottom = -6;

    private static readonly Vector2 BoosterAim = new(2.5f, 1);

    private Healthable? _target;
    private Block? _block;
    private Tower? _tower;

    /// <summary>What tilts.</summary>
    public required Node Root { get; init; }

    public required float MinRotation { get; init; }

    public required float MaxRotation { get; init; }

    /// <summary>Also one that has come down since those below it were lost.</summary>
    private bool IsLowest => _tower?.Blocks.List.IndexOf(_block!) is not > 0;

    public void UpdateTarget(Healthable target) => _target = target;

    public void SetStartBoosterRotation() => Root.Right = BoosterAim;

    public void ResetRotation()
    {
        _target = null;
        Root.Rotation = 0;
    }

    public void Update()
    {
        if (!_target.IsLiving() || _block == null)
            return;
        GameplayTools.RotateTowards(
            Root, _target.DamageColliderComponent.Center, Smooth, IsLowest ? MinRotationAtBottom : MinRotation, MaxRotation);
    }

    protected override void OnStart() => (_block, _tower) = (Node.GetInParents<Block>(), Node.GetInParents<Tower>());
}
