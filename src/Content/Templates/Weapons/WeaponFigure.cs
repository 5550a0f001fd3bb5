using System.Globalization;
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Templates.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

/// <summary>A weapon as it is drawn, on the joints that it needs: it aims on one and sways on the next; its mount stays.</summary>
internal sealed class WeaponFigure
{
    public const int Evolutions = 5;

    /// <summary>From this evolution on, weapons shine by themselves.</summary>
    private const int FirstShining = 3;

    private const int Foremost = 120;

    private static readonly float[] Powers = [1, 1.15f, 1.35f, 1.45f, 1.55f];

    private readonly World _world;
    private readonly Vector2 _mount;

    public WeaponFigure(World world, string drawing)
    {
        _world = world;
        Evolution = drawing.Split('-') is [_, var number] ? int.Parse(number, CultureInfo.InvariantCulture) : 1;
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

    /// <summary>Counted from 1.</summary>
    public int Evolution { get; }

    /// <summary>How much wilder it looks than the first evolution, and how much further its jet reaches.</summary>
    public float Power => Powers[Evolution - 1];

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
        new WeaponBoosters(_world, this, animator, boosterSeconds).AddTo(weapon);
        Root.Add(new SortingGroupComponent { SortingGroup = Root.Get<SortingGroup>() });
        Root.Add(new WeaponRotationAnimation { Root = Sway, MinRotationAngle = -sway, MaxRotationAngle = sway });
        Root.Add(animator);
        Root.Add(new Animator { Controller = motions });
        if (Evolution >= FirstShining)
            Shine();
        return Root;
    }

    private void Shine() => Put("Glints", Drawing.Corner + Drawing.Size / 2).Add(new ParticleSystem
    {
        Sprites = _world.Drawings.Sprites(Bits.Sparkles), Order = Foremost, Loops = true, Rate = Evolution,
        Shape = EmissionShape.Disc(0.65f), Speed = 0, Life = (0.45f, 0.8f), Size = (0.5f, 0.9f), Turn = (0, 90), Spin = 60,
        SizeOverLife = new Curve { { 0, 0 }, { 0.4f, 1 }, { 1, 0 } },
    });
}
