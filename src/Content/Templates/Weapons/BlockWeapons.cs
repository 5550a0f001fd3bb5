using System.Numerics;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

/// <summary>The weapons of the tower's blocks, each kind in the looks of its three evolution levels.</summary>
[Catalog]
public static partial class BlockWeapons
{
    private const int Behind = -10;
    private const int Before = 100;

    private static readonly Material Light = new() { Additive = true };

    private static readonly Gradient FadesOut = new() { { 0, "#FFFFFF" }, { 0.5f, "#FFFFFF" }, { 1, "#FFFFFF00" } };

    /// <summary>By the names in the table of weapons.</summary>
    public static WeaponTemplates TemplatesOf(World world) => new(new Dictionary<string, Template>
    {
        ["saw"] = world.Assets.Template(Saw),
        ["saw-2"] = world.Assets.Template(Saw2),
        ["saw-3"] = world.Assets.Template(Saw3),
        ["shocker"] = world.Assets.Template(Shocker),
        ["shocker-2"] = world.Assets.Template(Shocker2),
        ["shocker-3"] = world.Assets.Template(Shocker3),
        ["flamethrower"] = world.Assets.Template(Flamethrower),
        ["flamethrower-2"] = world.Assets.Template(Flamethrower2),
        ["flamethrower-3"] = world.Assets.Template(Flamethrower3),
        ["cryo"] = world.Assets.Template(CryoGun),
        ["cryo-2"] = world.Assets.Template(CryoGun2),
        ["cryo-3"] = world.Assets.Template(CryoGun3),
        ["machinegun"] = world.Assets.Template(MachineGun),
        ["machinegun-2"] = world.Assets.Template(MachineGun2),
        ["machinegun-3"] = world.Assets.Template(MachineGun3),
    });

    /// <summary>The box in which a weapon hurts, from a place on it to the right.</summary>
    private static AreaWeaponCollider AreaFrom(Node place, float length, float height)
    {
        var box = new BoxCollider
        {
            IsTrigger = true, Size = new Vector2(length, height), Offset = new Vector2(length / 2, 0),
        };
        place.Add(new Node("Area") { box });
        return new AreaWeaponCollider { AttackCollider = box };
    }

    /// <summary>Where a booster begins to sweep.</summary>
    private static Node BoosterTargetOf(WeaponFigure figure)
    {
        var target = new Node("Booster target").At(5, -0.5f);
        figure.Root.Add(target);
        return target;
    }

    private static Node Holding(string name, ParticleSystem system) => new(name) { system };
}
