/*
 * Equips one weapon figure with its booster. AddTo first builds the view, which holds the glow,
 * the wind-up clip, the effects and the road marks, and then picks a booster component by the type
 * of the weapon. The methods for the single kinds add their particles through Play and their
 * target movers through Lead or Sweep, and these register them with the shared view. The view must
 * therefore exist before any of them runs, and an instance serves one figure only.
 */
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Content.Templates.Weapons;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Templates.Boosters;

/// <summary>Fits a weapon with the booster of its kind: what it does, where it aims, and how it glows meanwhile.</summary>
internal sealed class WeaponBoosters(World world, WeaponFigure figure, BaseAnimator animator, float seconds)
{
    /// <summary>
    /// The aura and the surge lie at this order, while the other booster effects count upwards from
    /// Before.
    /// </summary>
    private const int Behind = -20;
    private const int Before = 110;

    /// <summary>From the tower.</summary>
    private const float EdgeOfSight = 9;

    /// <summary>
    /// AddTo looks the colour up before anything else, so a booster type that is missing here
    /// throws at once, even if the weapon brings its own component.
    /// </summary>
    private static readonly Dictionary<BoosterType, string> Colors = new()
    {
        [BoosterType.SawBoost] = "#FF6A4E",
        [BoosterType.BoomerangBooster] = "#8CE65A",
        [BoosterType.ShockerBooster] = "#5AC8FF",
        [BoosterType.FlamethrowerBoost] = "#FFB02E",
        [BoosterType.LaserBooster] = "#FF6FB0",
        [BoosterType.CryoFlameBooster] = "#9BE4F7",
        [BoosterType.MachineGunBoost] = "#FFD53D",
        [BoosterType.RocketBooster] = "#3FE0C8",
        [BoosterType.PlasmaGunBooster] = "#E46BFF",
    };

    private readonly Pieces _pieces = new(world.Drawings);
    /// <summary>
    /// Made anew for each instance, because Frost writes a call into it that other weapons must not
    /// get.
    /// </summary>
    private readonly Clip _windUp = BoosterMotions.WindUp();
    private BoosterViewComponent _view = null!;

    /// <summary>A kind that brings its own booster only gets the glow.</summary>
    public void AddTo(BlockWeapon weapon)
    {
        // Has to come first: it sets _view, which Play and Lead use.
        AddView(Colors[weapon.BoosterType]);
        // Returning here also spares such a weapon the switch, which has no arm for rockets and
        // throws on a type that it does not know.
        if (figure.Root.Get<BlockWeaponBoosterComponent>() != null)
            return;
        figure.Root.Add(weapon switch
        {
            SawWeapon => Saw(),
            BoomerangWeapon => Boomerang(),
            ShockerWeapon => Shocker(),
            FlameThrowerWeapon flamethrower => Flame(flamethrower),
            CryoFlameWeapon cryoGun => Frost(cryoGun),
            MachineGunWeapon machineGun => Shells(machineGun),
            LaserWeapon laser => Beam(laser),
            PlasmaGunWeapon plasmaGun => Acid(plasmaGun),
            _ => throw new ArgumentOutOfRangeException(nameof(weapon)),
        });
    }

    private SawBoosterComponent Saw()
    {
        var point = ThrowPoint();
        // Only the saw's throw point gets this; the boomerang and the shock wave use a plain one.
        point.Add(new ThrowAim());
        return new() { ReturnTime = seconds, BoosterAnimator = animator, BoosterTemplate = world.Assets.Template(BoosterShots.Saw), SpawnBoosterPoint = point };
    }

    private BoomerangBoosterComponent Boomerang() =>
        new() { ReturnTime = seconds, BoosterAnimator = animator, BoosterTemplate = world.Assets.Template(BoosterShots.Boomerang), SpawnBoosterPoint = ThrowPoint() };

    private ShockerBoosterComponent Shocker() =>
        new() { ReturnTime = seconds, BoosterAnimator = animator, BoosterTemplate = world.Assets.Template(BoosterShots.ShockWave), SpawnBoosterPoint = ThrowPoint() };

    private BlockWeaponBoosterComponent Flame(FlameThrowerWeapon weapon)
    {
        // The length comes from the weapon's booster collider, so that the flames that are seen
        // reach as far as the area that burns.
        var length = weapon.BoosterColliderSize;
        var tongues = _pieces.Stream(length, 64, 1.9f, "fire-1", "fire-2");
        tongues.Turn = (-108, -72);
        Play(figure.Muzzle, tongues, _pieces.Stream(length, 34, 0.8f, "glow").Glowing("#FFC23C"), _pieces.Stream(length, 14, 0.9f, "spark-1", "spark-3"));
        // The flames of normal fire take over the collision settings of the booster's tongues, so
        // both kinds meet obstacles alike.
        foreach (var usual in figure.Root.Need<FlameThrowerEffects>().MainFlameEffect)
            usual.Collision = tongues.Collision;
        // The marker sits on the sight that Sweep returns, so burns appear along the path of the
        // target, 0.9 apart.
        Sweep(weapon.BoosterTarget).Add(new RoadMarker { Mark = EffectName.BoosterBurn, Spacing = 0.9f });
        return new() { ReturnTime = seconds, BoosterAnimator = animator };
    }

    private CryoFlameBoosterComponent Frost(CryoFlameWeapon weapon)
    {
        const float length = 12;
        var mist = _pieces.Stream(length, 70, 1.7f, "smoke-2", "smoke-3").Painted("#62C4F5", 0.55f);
        var hail = _pieces.Stream(length, 8, 1.2f, "frost-2");
        Play(figure.Muzzle, mist, _pieces.Stream(length, 46, 0.55f, "glow").Painted("#FFFFFF"), _pieces.Stream(length, 40, 1.1f, "snow-1", "snow-2", "frost-1", "frost-3"), hail);
        // Works only after Play, which gives hail the node on which the checker must sit.
        hail.Node.Add(new CryoBoosterParticleCollideChecker());
        // The icebergs do not go through Play, or the view would count them among its effects. So
        // their start and order are set by hand, and the clip below sets them off.
        var bergs = _pieces.Debris(5, 8, 0.6f, "iceberg");
        (bergs.StartsItself, bergs.Order, bergs.Spin) = (false, Before, (-40, 40));
        figure.Muzzle.Add(new Node("Icebergs") { bergs });
        figure.Root.Add(new CryoBoosterParticleSpawner { Icebergs = bergs });
        // The player from AddView already holds this clip object, so the call reaches it although
        // it is added later. It fires 0.3 seconds into the wind-up and finds its method by name,
        // on the spawner that was added to the same root.
        _windUp.Call(0.3f, nameof(CryoBoosterParticleSpawner.PlayIcebergParticle));
        Sweep(weapon.BoosterTarget);
        return new() { ReturnTime = seconds, BoosterAnimator = animator, AreaWeaponCollider = weapon.BoosterWeaponCollider };
    }

    private MachineGunBoosterComponent Shells(MachineGunWeapon weapon)
    {
        // Starts disabled, so that it fires nothing until the booster component, which gets it as
        // BulletsHolder, turns to it.
        var shells = new BulletsHolder
        {
            BulletTemplate = world.Assets.Template(BoosterShots.MachineGunShell), BulletPoint = figure.Muzzle, Speed = 18, FramesCooldown = 5, Enabled = false,
        };
        figure.Root.Add(shells);
        var (blaze, cases) = (_pieces.Bang(1.3f, "flash-3", 0.08f).Endless(), _pieces.Debris(0, 8, 0.7f, "shell-1", "shell-2").Endless());
        (blaze.Rate, blaze.Turn, cases.Rate) = (14, (-8, 8), 10);
        // The place is given in units of the drawing, 70 to the right of its muzzle point.
        Play(figure.Put("Blaze", figure.Drawing.Point("muzzle") + new Vector2(70, 0)), blaze);
        Play(figure.Aim, cases);
        // Uses its own mover in place of the sweeping one, but the same far limit.
        Lead(new MachineGunBoosterTargetMovementComponent { BoosterTarget = weapon.BoosterTarget, MaxBoosterHorizontalPos = EdgeOfSight });
        return new() { ReturnTime = seconds, BoosterAnimator = animator, BulletsHolder = shells };
    }

    private BlockWeaponBoosterComponent Beam(LaserWeapon weapon)
    {
        Sweep(weapon.BoosterTarget).Add(new RoadMarker { Mark = EffectName.BoosterScratch, Spacing = 0.5f });
        return new() { ReturnTime = seconds, BoosterAnimator = animator };
    }

    private PlasmaGunBoosterComponent Acid(PlasmaGunWeapon weapon)
    {
        // This target keeps to a fixed height and between 3 and 6 across, a narrower range than
        // EdgeOfSight allows the others.
        Lead(new PlasmaGunBoosterTargetMovementComponent
        {
            BoosterTarget = weapon.BoosterTarget, TargetVerticalPos = -2.2878f, MinBoosterHorizontalPos = 3, MaxBoosterHorizontalPos = 6,
        });
        return new()
        {
            ReturnTime = seconds, BoosterAnimator = animator, BoosterTemplate = world.Assets.Template(BoosterShots.PlasmaShell), SpawnBoosterPoint = figure.Muzzle,
            AcidDamageModifier = 0.45f, FlyBubbleDamageModifier = 1.5f,
        };
    }

    private void AddView(string color)
    {
        // Does not start itself; the view gets it as WindUp. It sits on the root, where the clip
        // also finds the components that its calls name.
        var windUp = new ClipPlayer { Clip = _windUp };
        figure.Root.Add(windUp);
        // Sprites that already have a material are left out, so that the outline does not replace
        // it. Inactive ones are included, as they may be shown later.
        _view = new BoosterViewComponent
        {
            BoosterMaterial = new Material { Outline = true, OutlineColor = Color.Hex(color), OutlineWidth = 5 },
            SpriteRenderers = [.. figure.Sway.GetAllInChildren<SpriteView>(includeInactive: true).Where(static sprite => sprite.Material == null)],
            WindUp = windUp,
        };
        // Half the size added to the corner gives the middle of the drawing.
        var middle = figure.Put("Aura", figure.Drawing.Corner + figure.Drawing.Size / 2);
        var aura = _pieces.Aura(1.7f).Painted(color);
        var surge = _pieces.Surge(1.1f).Tinted(color).After(0.15f);
        Play(middle, aura, surge, _pieces.Gathering(1.7f).Painted(color), _pieces.Twinkles(3, 0.9f, 0.9f, Bits.Sparkles).Endless());
        // Must follow Play, which has just given these two the orders 110 and 111. The gathering
        // and the twinkles keep 112 and 113, so the next piece that a weapon adds gets 114.
        aura.Order = surge.Order = Behind;
        figure.Root.Add(_view);
    }

    /// <summary>It neither sways nor swells with the weapon.</summary>
    private Node ThrowPoint()
    {
        var point = new Node("Throw").At(0.8f, 0);
        figure.Root.Add(point);
        return point;
    }

    /// <summary>
    /// Hands back the mark from Lead, so that a caller can hang a road marker on it.
    /// </summary>
    private Node Sweep(Node target) => Lead(new SweepBoosterTargetMovementComponent { BoosterTarget = target, MaxBoosterHorizontalPos = EdgeOfSight });

    /// <returns>The sight that is seen on the road meanwhile.</returns>
    private Node Lead(BoosterTargetMovementComponent mover)
    {
        var sight = Figure.Build(world.Drawings["boosters/crosshair"], "tip", OrderInLayerConstants.FrontRoadEffect);
        sight.Add(new ClipPlayer { Clip = BoosterMotions.Sighting, StartsItself = true });
        // Asleep at first and registered with the view below, so that the sight does not show
        // while the weapon fires normally. It hangs on the mover's target and so goes wherever
        // that is moved.
        var mark = new Node("Mark") { sight }.At(0, -0.3f).Asleep();
        // Wider than high, so that the crosshair seems to lie flat on the road.
        mark.LocalScale = new Vector2(1.3f, 0.55f);
        mover.BoosterTarget.Add(mark);
        figure.Root.Add(mover);
        _view.Marks.Add(mark);
        return mark;
    }

    /// <summary>Lets pieces play at a place while the booster runs, each before the last.</summary>
    private void Play(Node place, params ReadOnlySpan<ParticleSystem> pieces)
    {
        foreach (var piece in pieces)
        {
            (piece.StartsItself, piece.Order) = (false, Before + _view.Effects.Count);
            place.Add(new Node("Booster") { piece });
            _view.Effects.Add(piece);
        }
    }
}
