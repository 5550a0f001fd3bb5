using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Templates.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

/// <summary>The weapons of the tower's blocks, each kind in the looks of its five evolutions.</summary>
[Catalog]
public static partial class BlockWeapons
{
    private const int Behind = -10;
    private const int Before = 100;

    private static readonly Material Light = new() { Additive = true };

    private static readonly Gradient FadesOut = Fades.After(0.5f);

    private static readonly Dictionary<string, Func<World, WeaponFigure, Node>> Kinds = new()
    {
        ["saw"] = Saw,
        ["boomerang"] = Boomerang,
        ["shocker"] = Shocker,
        ["flamethrower"] = Flamethrower,
        ["laser"] = Laser,
        ["cryo"] = CryoGun,
        ["machinegun"] = MachineGun,
        ["rocket"] = RocketLauncher,
        ["plasma"] = PlasmaGun,
    };

    /// <summary>As the table of weapons and the drawings have them: "saw", "saw-2" and so on.</summary>
    public static IEnumerable<string> Names =>
        Kinds.Keys.SelectMany(static kind => Enumerable.Range(1, WeaponFigure.Evolutions).Select(evolution => NameOf(kind, evolution)));

    public static string NameOf(string kind, int evolution) => evolution == 1 ? kind : $"{kind}-{evolution}";

    public static Node Of(World world, string name) => Kinds[name.Split('-')[0]](world, new WeaponFigure(world, name));

    public static WeaponTemplates TemplatesOf(World world) => new(Names.ToDictionary(static name => name, name => world.Assets.Template(Of, name)));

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

    /// <summary>The same up to a distance from the middle of the tower.</summary>
    private static AreaWeaponCollider AreaUpTo(float reach, WeaponFigure figure, Node place, float height) =>
        AreaFrom(place, reach - PlayerTower.WeaponPlace.X - (place.Position.X - figure.Root.Position.X), height);

    /// <summary>Where a booster begins to sweep.</summary>
    private static Node BoosterTargetOf(WeaponFigure figure)
    {
        var target = new Node("Booster target").At(5, -0.5f);
        figure.Root.Add(target);
        return target;
    }

    private static Node Holding(string name, ParticleSystem system) => new(name) { system };
}
