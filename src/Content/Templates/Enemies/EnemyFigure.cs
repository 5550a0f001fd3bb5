using System.Numerics;
using Zorvel.Content.Motions.Enemies;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Templates.Enemies;

/// <summary>
/// The pieces of one enemy's look, before it is armed. Places are counted from the middle of its body on the ground; for one
/// that never walks, from the bottom of its body.
/// </summary>
public sealed class EnemyFigure
{
    /// <summary>Others bump into a belt round the collider, which is so much larger.</summary>
    private const float BeltPart = 1.1f;

    private const float BarHeight = 0.25f;

    internal EnemyFigure(World world, Rig rig, AnimationController acts)
    {
        Rig = rig;
        Animator = new Animator { Controller = acts };
        Figure = Engine.Figure.Build(Drawing, rig.Origin);
        Figure.Name = "Figure";
        Figure.Add(Animator);
        Figure.Add(Cues);
        if (rig.MayClaw)
            AlternateAttacks();
        Content = new Node("Look") { new Corpse(), Figure };
        if (rig.MayLoseHead)
            Content.Add(new RollingHead { Head = Joint("head"), Middle = Place("skull") - rig.Pivot("head"), Radius = Drawing.Numbers("skull")[2] * Screen.Unit });
        Collider = new CapsuleCollider { Size = Body.Size / BeltPart, Offset = Body.Center, Lies = Body.Width > Body.Height, Friction = 0.1f };
        HealthBarPlace = new Node("Health bar place").At(0, Body.Top + BarHeight);
        Skins = EnemySkins.Of(world, rig, Figure);
        MaskEyes();
    }

    public Rig Rig { get; }

    public EnemyLook Look => Rig.Look;

    public Drawing Drawing => Rig.Drawing;

    /// <summary>What is hit and pushes.</summary>
    public Bounds Body => Rig.Body;

    /// <summary>All that is seen; the figure hangs on it.</summary>
    public Node Content { get; }

    /// <summary>The drawing's parts, which the clips move.</summary>
    public Node Figure { get; }

    public Animator Animator { get; }

    public AttackCues Cues { get; } = new();

    public CapsuleCollider Collider { get; }

    public Node HealthBarPlace { get; }

    /// <summary>Its own colours at odd difficulties, its other ones at even ones.</summary>
    public SkinRandomizer Skins { get; }

    public Node Joint(string part) => Figure.Find(part) ?? throw new KeyNotFoundException($"The drawing {Drawing} has no part named {part}.");

    /// <summary>A point that the drawing notes, such as "muzzle".</summary>
    public Vector2 Place(string point)
    {
        var numbers = Drawing.Numbers(point);
        return Rig.Place(new Vector2(numbers[0], numbers[1]));
    }

    /// <summary>They pop out of the ice, if it is ever in any.</summary>
    private void MaskEyes()
    {
        var eyes = Rig.Parts("eyes").SelectMany(Rig.WithLoad).Distinct().SelectMany(part => Joint(part).Components.OfType<SpriteView>()).ToList();
        var masks = eyes.ConvertAll(static _ => new SpriteMask());
        foreach (var (eye, mask) in eyes.Zip(masks))
            eye.Node.Add(mask);
        var setter = new MaskSpriteSetter { SpriteRenderers = eyes, SpriteMasks = masks };
        Figure.Add(setter);
        Skins.SpriteSetters.Add(setter);
    }

    private void AlternateAttacks()
    {
        var ways = new AttackAnimationRandomizer { AlternativeAttackChance = 0.4f, MinSameAttackCount = 1, MaxSameAttackCount = 3 };
        Figure.Add(ways);
        Cues.Recovered += ways.SetAttackAnimation;
    }
}
