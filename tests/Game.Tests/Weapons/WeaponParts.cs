/*
 * Builds the node tree that a weapon needs besides itself, and keeps the pieces to which a test
 * wires the weapon. The property initialisers run before the constructor, so Aim, Rotation and Box
 * exist when they are joined.
 */
using System.Numerics;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Tests.Weapons;

/// <summary>What a weapon without looks consists of.</summary>
internal sealed class WeaponParts
{
    public WeaponParts()
    {
        Aim.Add(Rotation);
        Aim.Add(Box);
        var sway = new Node("Sway");
        // Box lies under Aim and is also the AttackCollider, so resizing it changes the area of
        // attack.
        Root = new Node
        {
            new BuffHolder(), new BlockWeaponBoosterComponent { ReturnTime = 1 }, new SortingGroupComponent(),
            new WeaponRotationAnimation { Root = sway, MaxRotationAngle = 0 }, new WeaponAnimator(), new Animator(),
            new AreaWeaponCollider { AttackCollider = Box }, new FlameThrowerEffects { MainFlameEffect = [] },
            Aim, sway, BoosterTarget,
        };
    }

    public Node Root { get; }

    public Node Aim { get; } = new("Aim");

    public Node BoosterTarget { get; } = new Node("Booster target").At(0, 5);

    public SmoothRotation Rotation { get; } = new();

    /// <summary>
    /// Reaches from 0 to 2 along x and from -0.5 to 0.5 along y, so it starts at the aim and lies
    /// ahead of it.
    /// </summary>
    public BoxCollider Box { get; } = new() { IsTrigger = true, Size = new Vector2(2, 1), Offset = new Vector2(1, 0) };
}
