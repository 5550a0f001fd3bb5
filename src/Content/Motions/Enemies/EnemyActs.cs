/*
 * Assembles the animation controller of one enemy: seven layers, in the same order for each, with
 * an idle one where it lacks an ability. The body layer leads from moving or waiting through the
 * attack to death or cheer, and the other layers add to it. Clips come from helpers built on the
 * same rig, and transitions read their parameters by name. Conditions within one To must all hold,
 * while several To calls are alternatives.
 */
using Zorvel.Data;

namespace Zorvel.Content.Motions.Enemies;

/// <summary>When an enemy does what. Its steps keep up with its speed, and all else with its own temper.</summary>
internal sealed class EnemyActs(Rig rig)
{
    private const string Speed = "walkSpeed";
    private const string Temper = "individMultiplier";
    private const string Way = "attackRandomizer";

    /// <summary>Nothing uses this trigger up, so it stays set from the moment the enemy loses what carried it.</summary>
    private const string Landed = "changeMovementType";

    /// <summary>
    /// Null for an enemy without a step: AddWalk then falls back on gliding, Climb is idle, and
    /// Legs has nothing to tread with.
    /// </summary>
    private readonly Walking? _walking = rig.Step == null ? null : new Walking(rig, rig.Step);
    private readonly Gliding _gliding = new(rig);
    private readonly Flying _flying = new(rig);
    private readonly Attacking _attacking = new(rig);

    private EnemyLook Look => rig.Look;

    private bool Walks => !Look.Flies || Look.OnFoot != null;

    /// <summary>What must hold for it to be on the ground.</summary>
    private Condition[] Afoot => Look.Flies ? [When.Is(Landed)] : [];

    public AnimationController Controller() => [Body(), Legs(), Climb(), Base(), Life(), StopHand(), Wince()];

    private AnimationLayer Body()
    {
        var layer = new AnimationLayer("body");
        // Flight goes in first, so a flyer's layer opens with fly even if it can also walk.
        if (Look.Flies)
            AddFlight(layer);
        if (Walks)
            AddWalk(layer);
        if (rig.MayClaw)
        {
            layer.Add(Attack("attack", _attacking.Attack()).To("claw", 0.12f, When.Equal(Way, 1)));
            layer.Add(Attack("claw", _attacking.Claw()).To("attack", 0.12f, When.Equal(Way, 0)));
        }
        else
        {
            layer.Add(Attack("attack", _attacking.Attack()));
        }
        var falling = new Falling(rig);
        layer.Add(new AnimationState("die", falling.Fall()));
        if (rig.MayLoseHead)
        {
            layer.Add(new AnimationState("lose head", falling.LoseHead()));
            // Both this and die wait for the death trigger, so the narrower one, which also needs
            // deathRandomizer to be 0, is registered first.
            layer.FromAny("lose head", 0.04f, When.Triggered("death"), When.Equal("deathRandomizer", 0));
        }
        layer.Add(new AnimationState("cheer", new Cheering(rig).Cheer()).Paced(Temper));
        return layer.FromAny("die", 0.04f, When.Triggered("death")).FromAny("cheer", 0.15f, When.Triggered("cheer"));
    }

    private void AddFlight(AnimationLayer layer)
    {
        layer.Add(Attacks(new AnimationState("fly", _flying.Float()).Paced(Temper).To("press", 0.2f, When.Is(Landed))));
        layer.Add(new AnimationState("Fall", _flying.Plunge()));
    }

    private void AddWalk(AnimationLayer layer)
    {
        var (walk, stride) = _walking == null ? (_gliding.Move(), _gliding.Stride) : (_walking.Walk(), _walking.Stride);
        // At a speed equal to the stride the clip plays at factor 1, and at twice that speed at 2,
        // so the steps match the ground covered. The two limits leave a gap: at a speed of 0.35
        // either state stays as it is, which keeps it from flickering between walk and press.
        layer.Add(Attacks(new AnimationState("walk", walk).Paced(Speed, 1 / stride)).To("press", 0.2f, When.Below(Speed, 0.2f)));
        layer.Add(Attacks(new AnimationState("press", _attacking.Press()).Paced(Temper)).To("walk", 0.2f, When.Above(Speed, 0.5f)));
    }

    private AnimationState Attacks(AnimationState state) => Look.Attack == AttackWay.Beam
        ? state.To("attack", 0.2f, When.Is("attack")).To("attack", 0.3f, When.Is("preAttackAnimation"))
        : state.To("attack", 0.1f, When.Is("attack"));

    private AnimationState Attack(string name, Clip clip)
    {
        // A fuse burns at the same pace for all.
        var state = new AnimationState(name, clip).Paced(Look.Attack == AttackWay.Burst ? "stunMultiplier" : Temper);
        // A burst gets no exits here, so clearing the attack flag doesn't stop it; death and cheer
        // still reach it from any state.
        if (Look.Attack == AttackWay.Burst)
            return state;
        if (!clip.IsLoop)
            state.To(name, 0, When.Over, When.Is("attack"));
        // A loop has no end to wait for, so it leaves when both flags are off; a clip played once
        // waits for its end, even if the attack has stopped before. A landed flyer meets the
        // conditions for press and fly alike, and press is listed first.
        Condition[] ended = clip.IsLoop ? [When.Not("attack"), When.Not("preAttackAnimation")] : [When.Over];
        return state.To("press", 0.2f, [.. ended, .. Afoot]).To("fly", 0.2f, ended);
    }

    /// <summary>Keeps wheels turning, and feet stepping under one that is shoved about while it attacks or waits.</summary>
    private AnimationLayer Legs()
    {
        if (Look.Gait == Gait.Roll)
            return new AnimationLayer("legs") { new AnimationState("roll", _gliding.Wheels()).Paced(Speed, 1 / _gliding.WheelWay) };
        if (_walking == null)
            return new AnimationLayer("legs") { new AnimationState("still") };
        // Backwards both speed and factor are negative: at -0.5 with a stride of 0.5 the pace is 1
        // again. Treading on needs an attack flag, since otherwise the body's walk moves the legs.
        // The limits to start, 0.3 and -0.25, lie further out than those to stop, 0.1 and -0.1, so
        // small changes of speed don't switch it to and fro.
        return new AnimationLayer("legs", Look.Flies ? 0 : 1)
        {
            new AnimationState("still")
                .To("back", 0.1f, When.Below(Speed, -0.25f))
                .To("on", 0.1f, When.Above(Speed, 0.3f), When.Is("attack"))
                .To("on", 0.1f, When.Above(Speed, 0.3f), When.Is("preAttackAnimation")),
            new AnimationState("back", _walking.Tread(-1)).Paced(Speed, -1 / _walking.Stride).To("still", 0.15f, When.Above(Speed, -0.1f)),
            new AnimationState("on", _walking.Tread(1)).Paced(Speed, 1 / _walking.Stride)
                .To("still", 0.15f, When.Below(Speed, 0.1f)).To("still", 0.3f, When.Not("attack"), When.Not("preAttackAnimation")),
        };
    }

    /// <summary>
    /// Afoot guards only the way in: a flyer must have landed to begin a climb, but it ends for all
    /// once velocityY drops below 0.2.
    /// </summary>
    private AnimationLayer Climb() => _walking == null ? Idle("climb") : new AnimationLayer("climb")
    {
        new AnimationState("on foot").To("climb", 0.12f, [When.Above("velocityY", 0.8f), .. Afoot]),
        new AnimationState("climb", _walking.Climb()).Paced(Temper).To("on foot", 0.2f, When.Below("velocityY", 0.2f)),
    };

    /// <summary>What keeps it in the air.</summary>
    private AnimationLayer Base() => !Look.Flies ? Idle("base") : new AnimationLayer("base")
    {
        new AnimationState("carried", _flying.Carry()).Paced(Temper).To("dropped", 0.3f, When.Is(Landed)),
        new AnimationState("dropped"),
    };

    private AnimationLayer Life() => new("life") { new AnimationState("life", Living.Life(rig)).Paced(Temper) };

    private AnimationLayer StopHand() => Look.Attack != AttackWay.Beam ? Idle("stop hand") : new AnimationLayer("stop hand")
    {
        new AnimationState("down").To("up", 0.2f, When.Is("stopperHand")),
        new AnimationState("up", _attacking.StopHand()).Paced(Temper).To("down", 0.3f, When.Not("stopperHand")),
    };

    private AnimationLayer Wince() => new("wince", weight: 0.5f)
    {
        new AnimationState("unhurt").To("wince", 0.03f, When.Triggered("damage")),
        new AnimationState("wince", Living.Wince(rig)).To("unhurt", 0.06f, When.Over),
    };

    private static AnimationLayer Idle(string name) => new(name) { new AnimationState("idle") };
}
