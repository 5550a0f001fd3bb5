/*
 * Adds to an enemy's node tree the extras that the traits of its arm ask for. Fit tests the traits
 * one by one, so a figure may have several; each step hangs nodes on the shared root or alters the
 * figure itself. Parts that come off are made by Loose, and their ComeOff is tied to the event
 * that frees them. EnemyArms reads Shield, Lift and Rope after Fit, and they stay null where the
 * trait is missing.
 */
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Templates.Enemies;

/// <summary>Fits a figure with what it has beside its weapon: a shield, a lift, a rope, a litter, a wide body.</summary>
internal sealed class EnemyGear(World world, EnemyFigure figure, EnemyArm arm, Node root)
{
    /// <summary>So far a wide one pushes its nose over the tower.</summary>
    private const float Overlap = 0.85f;

    public Healthable? Shield { get; private set; }

    public HealthableChangeMovementTypeComponent? Lift { get; private set; }

    public HangRope? Rope { get; private set; }

    /// <summary>
    /// To be called once for a figure: a second call would add the gear again and narrow a wide
    /// collider further. It comes before the weapons are described, since their reach is measured
    /// from the collider that Widen changes.
    /// </summary>
    public void Fit()
    {
        if (arm.Has(ArmTrait.Shield))
            FitShield();
        if (arm.Has(ArmTrait.Lift))
            FitLift();
        if (arm.Has(ArmTrait.Rope))
            FitRope();
        if (arm.Has(ArmTrait.Litter))
            FitLitter();
        if (arm.Has(ArmTrait.Wide))
            Widen();
        if (arm.Has(ArmTrait.Grows))
            Grow();
    }

    /// <summary>
    /// Gives a part health and damage components apart from those of the body. The shield passes no
    /// collider, the lift passes its own box.
    /// </summary>
    private static Node Hittable(string name, Healthable part, Collider? collider = null) => new(name)
    {
        part, new HealthComponent(), new EntityDamageComponent(), new DamageColliderComponent { DamageCollider = collider }, new HealthableView(),
    };

    private LoosePart Loose(string part, Vector2 way, float arc, float turn)
    {
        var loose = new LoosePart { Part = figure.Joint(part), Way = way, Arc = arc, Turn = turn };
        root.Add(loose);
        return loose;
    }

    private void FitShield()
    {
        var pieces = new Pieces(world.Drawings);
        ParticleSystem[] crash = [pieces.Bang(0.8f, "flash-1", 0.2f), pieces.Debris(7, 9, 0.9f, arm.Bits)];
        var loose = Loose("shield", new Vector2(2.4f, -0.5f), 2.4f, -560);
        // The drawn shield flies off first, then the crash is played where it was.
        Shield = new LinkedHealthableItem
        {
            DeathSoundType = SoundType.CreaturesShieldBreak, PlayAdditionalDeathSound = false, OnDeathEvent = [loose.ComeOff, () => crash[0].Play()],
        };
        var node = Hittable("Shield", Shield).At(figure.Rig.Pivot("shield"));
        node.Add(new SortingGroup { Order = 1 });
        node.Add(Effect.Body(crash));
        root.Add(node);
    }

    /// <summary>What is hit of it is what shows above the body.</summary>
    private void FitLift()
    {
        // Points at or below the top of the body are dropped, so with a top of 1.8 a lift drawn
        // from 1.0 to 3.0 is hit only by its upper points. At least one point must remain, because
        // Aggregate throws on an empty list.
        var above = figure.Rig.Outline("lift").Where(point => point.Y > figure.Body.Top).ToList();
        var box = new Bounds(above.Aggregate(Vector2.Min), above.Aggregate(Vector2.Max));
        var collider = new BoxCollider { IsTrigger = true, Size = box.Size, Offset = box.Center };
        Lift = new HealthableChangeMovementTypeComponent
        {
            Animator = figure.Animator, AdditionalSound = SoundType.CreaturesBalloonPop, NewRoadType = RoadType.MiddleFront,
        };
        Lift.OnDied += Loose("lift", new Vector2(1.2f, 4.5f), 0, -40).ComeOff;
        var node = Hittable("Lift", Lift, collider);
        node.Add(collider);
        root.Add(node);
    }

    private void FitRope()
    {
        // A negative order draws the thread behind sprites of order 0.
        var view = new SpriteView { Order = -1 };
        Rope = new HangRope { SpriteRenderer = view };
        root.Add(new Node("Rope") { Rope, new Node("Thread") { view } }.At(figure.Place("mount")));
        Rope.SetSprite(world.Drawings[arm.DrawingOf("rope")].Whole);
        // When the rope hides, the joint named "lift" leaves straight upwards, with no arc and no
        // turn; a figure with a rope therefore needs that joint too.
        Rope.Hidden += Loose("lift", new Vector2(0, 9), 0, 0).ComeOff;
    }

    /// <summary>It is seen at the door before it is off.</summary>
    private void Grow()
    {
        // Growth and standing still share one duration, so it starts to walk just as it has its
        // full size.
        const float seconds = 0.45f;
        figure.Content.Add(new AppearanceFromZeroScale { GrowUpDuration = seconds });
        root.Add(new StartXFreeze { FreezeDuration = seconds });
    }

    /// <summary>They land in a row behind it, each after a higher jump than the last.</summary>
    private void FitLitter()
    {
        var points = Enumerable.Range(0, arm.Count)
            .Select(static i => new SpawnPointDescription(new Node("Landing").At(0.3f + 0.9f * i, 0.3f), 1.5f + 0.35f * i, 0.55f + 0.06f * i, Ease.Linear))
            .ToList();
        // The landing nodes are hung on the root so that they travel with the enemy. The first
        // lies at 0.3, the third at 0.3 + 2 * 0.9 = 2.1.
        root.Add(points.Select(static point => point.EndPosition));
        root.Add(new SpawnOnDeathDescription { SpawnPoints = points });
    }

    private void Widen()
    {
        // Narrowing by 0.85 and moving the centre by half of that shifts only the left edge. A
        // collider from -1.5 to 1.5 becomes one from -0.65 to 1.5.
        figure.Collider.Size -= new Vector2(Overlap, 0);
        figure.Collider.Offset += new Vector2(Overlap / 2, 0);
        var (far, near) = (new Node("Far side") { new SortingGroup() }, new Node("Near side") { new SortingGroup() });
        // The children are copied first, since SetParent takes them out of the list that is being
        // walked. A joint whose drawing has a "layer" goes to the far side; one without it, or
        // without a drawing, goes to the near side.
        foreach (var joint in figure.Figure.Children.ToList())
            joint.SetParent(figure.Drawing.Find(joint.Name)?.Has("layer") == true ? far : near);
        figure.Figure.Add(far);
        figure.Figure.Add(near);
        // The group of the whole figure is switched off so that its two halves can be sorted
        // separately, with something drawn between them.
        figure.Figure.Need<SortingGroup>().Enabled = false;
        root.Add(new ElephantSpecialState { BackSortingGroup = far.Need<SortingGroup>(), FrontSortingGroup = near.Need<SortingGroup>() });
    }
}
