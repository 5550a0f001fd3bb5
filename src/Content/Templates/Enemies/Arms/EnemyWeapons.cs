/*
 * Builds the attack of one enemy from its arm and hangs it on the root. Describe picks the weapon
 * by type and returns a description that names its area and its attack component. The weapons take
 * their place of firing from Muzzle and their effects from Hit, and many are driven by the cues of
 * the attack clip: Aimed, then Struck, then Recovered. Describe adds nodes and handlers as it
 * runs, so it is called once for a figure, and after the gear, because Front depends on the final
 * collider.
 */
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;

namespace Zorvel.Content.Templates.Enemies;

/// <summary>Fits a figure with its weapon, and lets the moments of its attack clip set that off.</summary>
internal sealed class EnemyWeapons(World world, EnemyFigure figure, EnemyArm arm, Node root)
{
    /// <summary>Shots and beams find the tower however far below or above it is.</summary>
    private const float RangeHeight = 24;

    /// <summary>It rises, so most of it is above the mouth.</summary>
    private const float BreathHeight = 1.6f;

    /// <summary>Of shooters that stand still, one stops up to so much nearer than another.</summary>
    private const float RangeSpread = 1.2f;

    /// <summary>Of those that swing something long, one stops up to so much nearer or farther than the middle.</summary>
    private const float SwingSpread = 0.08f;

    /// <summary>
    /// Added to the order of effects at the muzzle, so that they are drawn over the figure's own
    /// parts.
    /// </summary>
    private const int OverFigure = 1000;

    private readonly Pieces _pieces = new(world.Drawings);

    private EnemyLook Look => figure.Look;

    private AttackCues Cues => figure.Cues;

    /// <summary>Where the body ends that bumps into the tower.</summary>
    private float Front => figure.Collider.Offset.X * 2 - figure.Body.Right;

    /// <summary>
    /// A laser gets no area, since it measures its distance itself. The rope is passed on only for
    /// the type that blows up. The sound stands in the description just for types whose component
    /// or cues do not play it. A type without a case throws while the template is being built.
    /// </summary>
    public AttackDescription Describe(HangRope? rope) => arm.Type switch
    {
        ArmType.Bite => new() { AttackAreaComponent = Touch(), SoundType = Look.AttackSound },
        ArmType.Ram => Ram(),
        ArmType.Shot or ArmType.Salvo => new() { AttackAreaComponent = Range(), DistanceAttackComponent = Gun() },
        ArmType.Breath => new() { AttackAreaComponent = Range(), DistanceAttackComponent = Breath() },
        ArmType.Brood => new() { AttackAreaComponent = Range(), DistanceAttackComponent = Brood() },
        ArmType.Laser or ArmType.PowerLaser => new() { LaserAttackComponent = Laser() },
        ArmType.Medusa => new() { AttackAreaComponent = Range(), MedusaAttackComponent = Medusa(), SoundType = Look.AttackSound },
        ArmType.Burst => new() { AttackAreaComponent = Touch(), AdditiveAttackComponent = Blast(), SoundType = Look.AttackSound, HangRope = rope },
        _ => throw new NotSupportedException($"{nameof(EnemyWeapons)} knows no {arm.Type}."),
    };

    /// <summary>
    /// Returns what it adds, so that a component can be made, hung on the root and wired in one
    /// expression.
    /// </summary>
    private T Own<T>(T component) where T : Component
    {
        root.Add(component);
        return component;
    }

    /// <summary>On a node of its own, since some switch theirs off.</summary>
    private BaseAttackAreaComponent Area(BaseAttackAreaComponent area)
    {
        root.Add(new Node("Attack area") { area });
        return area;
    }

    /// <summary>One in the air meets the tower from all sides.</summary>
    private BaseAttackAreaComponent Touch()
    {
        // A swung weapon has an area that follows its arm, so the fixed boxes below are not used
        // for it.
        if (arm.Has(ArmTrait.Swings))
            return Swing();
        // Both boxes begin at Front less the reach. Front mirrors the right edge of the body about
        // the centre of the collider: with the centre at 0.2 and the edge at 1.2 it is 0.4 - 1.2 =
        // -0.8. A wide body, whose collider was moved, thus strikes from nearer.
        var body = figure.Body;
        // A flyer that never lands is also open below and behind, by half its reach. One on foot
        // reaches up to at least 1.4: a body of 1 gives max(0.9, 1.3) + 0.1, a body of 2 gives
        // 1.9.
        var box = Look.Flies && Look.OnFoot == null
            ? new Bounds(new Vector2(Front - arm.Reach, -0.2f), new Vector2(body.Right + arm.Reach / 2, body.Top))
            : new Bounds(new Vector2(Front - arm.Reach, 0.1f), new Vector2(0, MathF.Max(body.Top * 0.9f, 1.3f) + 0.1f));
        return Area(new AttackAreaComponent { Area = box });
    }

    /// <summary>Flat while the weapon points ahead; raised, it also reaches the next floor.</summary>
    private BaseAttackAreaComponent Swing()
    {
        // Negative, as the enemy faces left. At -2 the area is 2 wide around -1, and so spans from
        // the tip of the weapon to the enemy's middle.
        var left = Front - arm.Reach;
        var area = Area(new AngleAttackAreaComponent
        {
            AngleRefTransform = figure.Joint("arm-front"), Area = Bounds.Around(new Vector2(left / 2, figure.Body.Top), new Vector2(-left, 0.6f)),
        });
        // It shifts the area's node, which is possible without moving the enemy because Area gave
        // it a node of its own.
        root.Add(new DistColliderRandomizer { ColliderTrans = area.Node, RandomizeValue = SwingSpread });
        return area;
    }

    private BaseAttackAreaComponent Range()
    {
        var box = new Bounds(new Vector2(Front - arm.Reach, -RangeHeight / 2), new Vector2(0, RangeHeight / 2));
        // Only those that stay and do not stack are spread out. With the centre at -3 the limit is
        // -3 + 1.2 = -1.8: the area may slide that far towards the enemy, which must then come
        // closer before it finds the tower.
        return Area(arm.Has(ArmTrait.Stays) && !arm.Has(ArmTrait.Stacks)
            ? new RandomAttackAreaComponent { Area = box, MaxRandomCenterOffset = box.Center.X + RangeSpread }
            : new AttackAreaComponent { Area = box });
    }

    private AttackDescription Ram()
    {
        // The dust trails in a loop from the start, while the crash waits to be played.
        var (dust, crash) = (_pieces.Dust(0, 0.6f, 0.8f).Trailing(4), _pieces.Dust(10, 1.6f, 1.1f));
        (dust.Loops, crash.StartsItself) = (true, false);
        root.Add(new Node("Dust") { dust }.At(figure.Body.Right * 0.6f, 0.1f));
        root.Add(new Node("Crash") { crash }.At(Front, 0.2f));
        // The charge ends when the clip aims: Stop is hooked to that cue, with the dust as the
        // effect of moving and the crash as that of stopping. The blow is heard only at the
        // strike.
        Cues.Aimed += Own(new MoverEffectComponent { MoveParticle = dust, StopParticle = crash }).Stop;
        Cues.Struck += Sound().PlaySound;
        return new AttackDescription { AttackAreaComponent = Touch() };
    }

    /// <summary>
    /// Each call adds another component to the root, so a weapon asks for it once.
    /// </summary>
    private PlaySoundForAnimationEvent Sound() => Own(new PlaySoundForAnimationEvent { SoundTypeToPlay = Look.AttackSound });

    private EnemyDistanceShotAttackComponent Gun()
    {
        var (muzzle, aim) = Muzzle();
        // Bursting goes before spinning: an arm with both traits gets the bursting bullet, which
        // does not spin.
        var bullet = world.Assets.Template(arm.Has(ArmTrait.Blows) ? EnemyShots.Blowing : arm.Has(ArmTrait.Spins) ? EnemyShots.Spinning : EnemyShots.Pointed);
        var (onTower, onRoad, shot) = (Hit(EnemyShots.TowerHit), Hit(EnemyShots.RoadHit), world.Drawings[arm.DrawingOf("shot")].Whole);
        // Both kinds are handled through the common base type. A speed of 0 stands for a shot
        // thrown in a curve, with a height limit of 3 instead of 7. A salvo spreads its time
        // evenly over its shots: 1.2 seconds for 4 shots make a delay of 0.3.
        var gun = Own(arm.Type == ArmType.Shot
            ? new EnemyDistanceShotAttackComponent
            {
                EnemyShotPrefab = bullet, OnHeroHitEffect = onTower, OnRoadHitEffect = onRoad, ShotSourcePoint = muzzle, Gun = aim,
                ShotSprite = shot, MouthDropSprite = onTower.AdditiveSprite, ShotVelocity = arm.Speed,
                ParabolicTrajectory = arm.Speed == 0, ShotSound = Look.AttackSound, ShotRightOffset = 0.5f, MaxShotHeight = arm.Speed == 0 ? 3 : 7,
            }
            : new EnemyDistanceAimedAttackComponent
            {
                EnemyShotPrefab = bullet, OnHeroHitEffect = onTower, OnRoadHitEffect = onRoad, ShotSourcePoint = muzzle, Gun = aim,
                ShotSprite = shot, MouthDropSprite = onTower.AdditiveSprite, ShotVelocity = arm.Speed,
                ShotsCount = arm.Count, ShotsDelay = arm.Seconds / arm.Count, AttackedBlocksCount = 2,
            });
        Cues.Struck += gun.ShotEvent;
        // A salvo chooses its target at the aiming cue, before the strike sets it off. Its sound
        // hangs on Fired, as it is given no ShotSound of its own.
        if (gun is EnemyDistanceAimedAttackComponent salvo)
        {
            Cues.Aimed += salvo.SetAttackTarget;
            salvo.Fired += Sound().PlaySound;
        }
        // Only a gun that turns has a flash; what is thrown by hand leaves without one.
        if (aim != null)
            gun.Fired += MuzzleFlash(muzzle);
        return gun;
    }

    private Action MuzzleFlash(Node muzzle)
    {
        ParticleSystem[] flash = [_pieces.Bang(0.4f, arm.Splash, 0.16f), _pieces.Dust(3, 0.2f, 0.45f)];
        // Added to the orders the pieces already have, so they keep their order among themselves.
        Array.ForEach(flash, static piece => piece.Order += OverFigure);
        muzzle.Add(Effect.Body(flash));
        // Restart begins the flash anew even if the last one is still running, as can happen in a
        // salvo.
        return () => flash[0].Restart();
    }

    /// <summary>It is seen to leave, and hurts when it arrives.</summary>
    private EnemyDistanceNoShotAttackComponent Breath()
    {
        var muzzle = Muzzle().Place;
        // The cloud is given the same reach as the area below, so that what is seen and what hurts
        // go equally far.
        var cloud = _pieces.Steam(172, arm.Reach);
        (cloud.StartsItself, cloud.Order) = (false, OverFigure);
        muzzle.Add(cloud);
        var mouth = figure.Place("muzzle");
        // From the mouth it stretches the full reach to the left. Of the height of 1.6 a quarter,
        // 0.4, lies below the mouth and 1.2 above it.
        var area = new AttackAreaComponent { Area = new Bounds(mouth - new Vector2(arm.Reach, BreathHeight / 4), mouth + new Vector2(0, BreathHeight * 3 / 4)) };
        // This area decides what the breath hurts; the one from Range in Describe decides when the
        // enemy attacks. They are separate, so changing one leaves the other as it is.
        root.Add(area);
        var breath = Own(new EnemyDistanceNoShotAttackComponent
        {
            AttackAreaComponent = area, AttackParticles = [cloud], OnHitEffect = Hit(EnemyShots.TowerHit),
        });
        // The strike only starts the cloud and the sound. The damage waits for the recovery, when
        // the breath has had time to cross.
        Cues.Struck += breath.PlayAttackParticle;
        Cues.Struck += Sound().PlaySound;
        Cues.Recovered += breath.ShotEvent;
        return breath;
    }

    private EnemyDistanceSpawningAttackComponent Brood()
    {
        // How many are let out and over what time come from the arm; the strike cue starts it.
        var brood = Own(new EnemyDistanceSpawningAttackComponent { Circle = new SpawnCircle([(Muzzle().Place, 0.15f)], arm.Count, arm.Seconds) });
        Cues.Struck += brood.ShotEvent;
        Cues.Struck += Sound().PlaySound;
        return brood;
    }

    private EnemyLaserAttackComponent Laser()
    {
        var (muzzle, aim) = Muzzle();
        // The two lasers differ here in the size of this glow, 0.6 or 0.9. It loops but waits
        // until the attack component starts it.
        var charge = _pieces.Twinkles(8, 0.3f, arm.Type == ArmType.Laser ? 0.6f : 0.9f, Bits.Sparkles);
        (charge.Loops, charge.StartsItself, charge.Order) = (true, false, OverFigure);
        muzzle.Add(charge);
        // No cue is wired here: the component gets its duration and its pause from the arm, so the
        // length of the clip does not set them.
        return Own(new EnemyLaserAttackComponent
        {
            Beam = Beam(), Muzzle = muzzle, Gun = aim, LaserParticle = charge, AttackSound = Look.AttackSound,
            AttackMaxDistance = arm.Reach, AttackDuration = arm.Seconds, AttackDelayDuration = arm.Rest,
        });
    }

    private EnemyDistanceMedusaAttackComponent Medusa()
    {
        var (muzzle, aim) = Muzzle();
        var medusa = Own(new EnemyDistanceMedusaAttackComponent { Beam = Beam(), Muzzle = muzzle, Gun = aim });
        // The beam lasts from the strike to the recovery, so the clip alone sets how long it is
        // seen.
        Cues.Struck += medusa.ShotEventFromAnimator;
        Cues.Recovered += medusa.StopShotEventFromAnimator;
        return medusa;
    }

    private BeamView Beam()
    {
        var drawing = world.Drawings[arm.DrawingOf("beam")];
        var slice = drawing.Numbers("slice");
        // How far the beam overhangs at its two ends. A drawing may mark its tip and muzzle;
        // otherwise half of the slice's first and third numbers is taken. The muzzle is counted
        // from the left, so in a drawing 200 wide a mark at 180 leaves 20 at the back.
        var tip = drawing.Has("tip") ? drawing.Number("tip") : slice[0] / 2;
        var back = drawing.Has("muzzle") ? drawing.Size.X - drawing.Number("muzzle") : slice[2] / 2;
        // The ray is hidden until the beam is shown.
        var ray = new SpriteView { Sprite = drawing.Whole, Enabled = false };
        ParticleSystem[] hit = [Lasting(_pieces.Bang(0.55f, arm.Splash, 0.16f), 12), Lasting(_pieces.Drops(0, 7, 0.6f, arm.Bits), 22)];
        // The ends are measured in units of the drawing, and Screen.Unit turns them into those of
        // the world.
        var beam = new BeamView { Ray = ray, Overhang = (tip * Screen.Unit, back * Screen.Unit), HitEffect = hit[0] };
        root.Add(new Node("Beam")
        {
            beam, new SortingGroup { Order = OrderInLayerConstants.EnemiesEffectsLayer }, new Node("Ray") { ray }, Effect.Body(hit),
        });
        return beam;

        // Turns a single burst into one that keeps coming for as long as the beam rests on its
        // target.
        static ParticleSystem Lasting(ParticleSystem piece, float rate)
        {
            (piece.Loops, piece.Rate) = (true, rate);
            return piece;
        }
    }

    /// <summary>The tower is hurt by the attacker; this hurts the enemies round it, and others of its sort die of it.</summary>
    private EnemyExplosionAttackComponent Blast()
    {
        var blast = new EnemyExplosionAttackComponent
        {
            DamageRadius = 1.4f, DamageFactor = 0.5f, ContactFilter = PlayerLayers.EnemyFilter, Flash = Hit(EnemyShots.Burst),
        };
        // The figure vanishes at the blast. The flash and the legs are not part of Content, so
        // they stay to be seen.
        blast.Exploded += () => figure.Content.SetActive(false);
        blast.Exploded += FlyingLegs();
        // Put on the node of the collider, where the blast of another enemy finds it.
        figure.Collider.Node.Add(new DeadlyFriendlyFire());
        // Asleep until the attack uses it, and set at the middle of the body, so that the radius
        // counts from there.
        root.Add(new Node("Blast") { blast }.At(figure.Body.Center).Asleep());
        return blast;
    }

    /// <summary>All that is left of one who blows up, in the colours that he wore.</summary>
    private Action FlyingLegs()
    {
        // The figure must have at least one part whose name begins with "leg-", as the returned
        // action plays the first of them.
        var legs = figure.Rig.Parts("leg-").Select(leg => figure.Joint(leg).Need<SpriteView>()).ToList();
        // One particle system for each leg, each throwing a single piece, because every leg may
        // show a different picture.
        ParticleSystem[] flying = [.. legs.Select(_ => _pieces.Debris(1, 11, 1))];
        foreach (var piece in flying)
            (piece.Burst, piece.Size) = (1, 1);
        // Chunk(1) makes a group of one for each leg, so the first sprite goes to the first system
        // and so on. Being among the skin's setters, it follows the skin that is chosen.
        figure.Skins.SpriteSetters.Add(Own(new ParticleSpriteSetter { SpriteRenderers = legs, ParticleSystemArrays = [.. flying.Chunk(1)] }));
        root.Add(new Node("Legs") { new SortingGroup { Order = OverFigure }, Effect.Body(flying) }.At(figure.Body.Center));
        return () => flying[0].Play();
    }

    /// <summary>
    /// The effect's template is shared by all enemies; the two pictures given with it make it look
    /// like this one's.
    /// </summary>
    private HitEffect Hit(Func<World, Node> effect) =>
        new(world.Assets.Template(effect), world.Drawings[arm.Splash].Whole, world.Drawings[arm.Bits].Whole);

    /// <summary>On the gun, which then turns on a joint of its own; what is thrown leaves at a fixed place.</summary>
    private (Node Place, GunAim? Aim) Muzzle()
    {
        var muzzle = new Node("Muzzle");
        // Other ways of attacking have no gun to turn, so the muzzle is fixed to the root and the
        // aim is null, which callers must allow for.
        if (Look.Attack is not (AttackWay.Shoot or AttackWay.Beam or AttackWay.Zap))
        {
            root.Add(muzzle.At(figure.Place("muzzle")));
            return (muzzle, null);
        }
        var (gun, barrel) = (figure.Joint("gun"), figure.Place("muzzle") - figure.Rig.Pivot("gun"));
        // Guns are drawn pointing left, so the barrel is reversed: one drawn level gives a vector
        // to the right, and any tilt in the drawing is kept as the angle to allow for.
        var aim = new GunAim { DrawnAngle = Angles.Of(-barrel) };
        // The new joint takes over the gun's position before the gun is moved to its origin; the
        // other way round the position would be lost. The muzzle hangs on the gun, so it turns
        // with the aim.
        var joint = new Node("Aim") { aim }.At(gun.LocalPosition);
        gun.Parent!.Add(joint);
        joint.Add(gun.At(0, 0));
        gun.Add(muzzle.At(barrel));
        return (muzzle, aim);
    }
}
