using System.Numerics;
using Zorvel.Content.Motions;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Templates.Enemies;

/// <summary>Puts the look of an enemy on legs together from a drawing, its other skins and its motions.</summary>
internal sealed class WalkerLook(string drawing, WalkerActs acts)
{
    private const string Folder = "enemies/";

    /// <summary>Others bump into a belt round the collider, which is so much larger.</summary>
    private const float BeltPart = 1.1f;

    private const float BarHeight = 0.25f;

    /// <summary>How far attacks reach beyond the body: over the carriage to the hero who stands on it.</summary>
    private const float Reach = 0.9f;

    /// <summary>The names of the other skins: of the drawings that are called like this one and then so.</summary>
    public required string[] Skins { get; init; }

    /// <summary>Where in the drawing the middle of its body is; there the enemy stands.</summary>
    public required float Middle { get; init; }

    /// <summary>The body, from the ground up.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>From the joint of the head to the middle of the skull, and its radius.</summary>
    public required Vector3 Skull { get; init; }

    public float Mass { get; init; } = 50;

    /// <summary>How strongly hits shake it.</summary>
    public float HitShake { get; init; } = 0.6f;

    public SoundType AttackSound { get; init; } = SoundType.CreaturesZombieAttack;

    public Node Build(World world)
    {
        var drawn = world.Drawings[Folder + drawing];
        var figure = Figure.Build(drawn, new Vector2(Middle, drawn.Number("ground")));
        figure.Name = "Figure";
        var animator = new Animator { Controller = acts.Controller };
        figure.Add(animator);
        var content = new Node("Look")
        {
            new Corpse(),
            new RollingHead { Head = figure.Find("head")!, Middle = new Vector2(Skull.X, Skull.Y), Radius = Skull.Z },
            figure,
        };

        var collider = new CapsuleCollider { Size = Size / BeltPart, Offset = new Vector2(0, Size.Y / 2), Friction = 0.1f };
        var area = new AttackAreaComponent { Area = new Bounds(-Size.X / 2 - Reach, 0.1f, Reach + Size.X / 2, Size.Y * 0.9f) };
        var attack = new AttackDescription { AttackAreaComponent = area, SoundType = AttackSound };
        var skins = Dress(world, figure);
        var barPlace = new Node("Health bar place").At(0, Size.Y + BarHeight);
        return new Node
        {
            new WarriorVariant
            {
                Content = content, HealthBarPos = barPlace, SkinRandomizer = skins, AttackDescription = attack,
                MainCollider = collider, Animator = animator, StartMass = Mass, DmgScalePower = HitShake,
                FlyHeadProbability = 4, StartOffsetOutsideScreen = 2,
                DeathSound = SoundType.CreaturesDeath, AliveSound = SoundType.CreaturesZombieWalking,
            },
            attack, area, skins,
            new Node("Collider") { collider },
            content, barPlace,
        };
    }

    private RandomFullSkin Dress(World world, Node figure)
    {
        var drawings = Skins.Select(skin => $"{Folder}{drawing}-{skin}").Prepend(Folder + drawing).Select(name => world.Drawings[name]);
        return new RandomFullSkin
        {
            SpriteRenderers = [.. figure.GetAllInChildren<SpriteView>(includeInactive: true).OrderBy(static view => view.Order)],
            EnemySkinConfigs = [new EnemyFullSkinConfig([.. drawings.Select(SkinOf)])],
        };
    }

    private static CharacterSkin SkinOf(Drawing drawing) =>
        new([.. drawing.Parts.SelectMany(static part => part.Sprites).OrderBy(static layer => layer.Order).Select(static layer => layer.Sprite)]);
}
