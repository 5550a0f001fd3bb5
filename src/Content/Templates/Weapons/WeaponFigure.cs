using System.Numerics;
using Zorvel.Content.Motions;
using Zorvel.Gameplay.Abilities;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

/// <summary>A weapon as it is drawn, on the joints that it needs: it aims on one and sways on the next; its mount stays.</summary>
internal sealed class WeaponFigure
{
    private readonly Vector2 _mount;

    public WeaponFigure(World world, string drawing)
    {
        Drawing = world.Drawings["weapons/" + drawing];
        _mount = Drawing.Point("mount");
        Root = Figure.Build(Drawing, _mount);
        Aim.Add(Sway);
        foreach (var part in Root.Children.Where(static part => part.Name != "mount").ToList())
            part.SetParent(Sway);
        Root.Add(Aim);
        Muzzle = Put("Muzzle", Drawing.Point("muzzle"));
    }

    public Drawing Drawing { get; }

    /// <summary>Stands where the weapon is bolted on.</summary>
    public Node Root { get; }

    public Node Aim { get; } = new("Aim");

    public Node Sway { get; } = new("Sway");

    public Node Muzzle { get; }

    /// <summary>A moving part by its name.</summary>
    public Node this[string part] => Sway.Find(part) ?? throw new KeyNotFoundException($"{Drawing} has no part {part}.");

    /// <summary>A place on the moving weapon, by its point in the drawing.</summary>
    public Node Put(string name, Vector2 point)
    {
        var place = (point - _mount) * Screen.Unit;
        var node = new Node(name).At(place.X, -place.Y);
        Sway.Add(node);
        return node;
    }

    /// <summary>Adds what every weapon has. The rest comes with the kind.</summary>
    public Node Finish(BlockWeapon weapon, AnimationController motions, float boosterSeconds, float sway = 6)
    {
        var animator = new WeaponAnimator();
        Root.Add(weapon);
        Root.Add(new BuffHolder());
        Root.Add(new BlockWeaponBoosterComponent { ReturnTime = boosterSeconds, BoosterAnimator = animator });
        Root.Add(new SortingGroupComponent { SortingGroup = Root.Get<SortingGroup>() });
        Root.Add(new WeaponRotationAnimation { Root = Sway, MinRotationAngle = -sway, MaxRotationAngle = sway });
        Root.Add(animator);
        Root.Add(new Animator { Controller = motions });
        return Root;
    }
}
