/*
 * Builds the node tree of a boss from the drawing of his world, and the bullet that one of them
 * fires. A boss method makes a BossRig, splits joints with Roll, Dangle, Walk or Inner, hangs
 * effects and markers on it, and passes his behaviour and acts to Finish, which returns the root.
 * Sprites go under Whole before Finish, because it gathers the front ones it finds there at that
 * moment. Once a joint is split, the part's name finds the outer node that clips move, so lines
 * before and after a split get different nodes.
 */
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions.Bosses;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Templates.Bosses;

/// <summary>The bosses, by their names in the table.</summary>
[Catalog]
public static class BossTemplates
{
    private const string Sand = "#F6D99A";

    public static Node ZombieBoss(World world)
    {
        var rig = new BossRig(world, "city").Roll(24, "wheel-1", "wheel-6").Roll(17, "wheel-2", "wheel-3", "wheel-4", "wheel-5").Dangle(25, "tag").Dangle(7, "penguin", "hat");
        // The order is read before Inner splits the ball's joint below, since "ball" then finds an
        // outer node without the sprite. The rig doubles the drawn orders, which leaves gaps:
        // neighbours drawn at 3 and 4 come to lie 6 and 8 above their layer, and the chain of a
        // ball at 4 takes 7.
        var chain = new SpriteView { Sprite = world.Drawings["worlds/city/rope-boss"].Whole, Order = rig["ball"].Need<SpriteView>().Order - 1 };
        rig.Whole.Add(new Node("Chain") { chain });
        var aim = rig.Put(new Node("Aim"), new Vector2(-65, 730));
        // Clips swing the outer joint while WreckingBall places the inner one, adding the aim's
        // travel times Pull. If the aim moves 2 units left at a Pull of 0.5, the ball hangs 1 unit
        // left of its joint; at the initial 0 it stays on it. The aim lies on the ground, so his
        // clips don't carry it along.
        var ball = new WreckingBall { Ball = rig.Inner("ball", "Ball"), Tip = rig.Put(new Node("Tip"), rig.Drawing.Point("tip"), "boom"), Chain = chain, Aim = aim };
        rig.Put(rig.Running("Exhaust", static p => p.Soot(4, 0.1f, 0.45f)), rig.Drawing.Point("smoke"), "pipe");
        // Starts asleep and is handed to the boss as SmokeEffect, whereas the exhaust above runs
        // from the start.
        var smoke = rig.Put(rig.Running("Smoke", static p => p.Soot(9, 1.2f, 0.9f)).Asleep(), new Vector2(560, 700), "hull");
        var root = rig.Finish(new ZombieBoss { WeaponPoint = aim, SmokeEffect = smoke }, ApeActs.All);
        root.Add(ball);
        return root;
    }

    public static Node ZombieFarmBoss(World world)
    {
        var rig = new BossRig(world, "farm").Roll(112, "wheel-front").Roll(62, "wheel-back").Dangle(6, "hair", "pipe").Dangle(14, "pin");
        rig["reel"].Add(new Whirling { Speed = 140 });
        // Reach is only placed in Finish, at 0.75 - Distance, so what is added here ends up where
        // the blows land: 4.25 to the left of his feet at the default Distance of 5.
        rig.Reach.Add(rig.Effect("grinding", static p => [p.Grinding(0.72f)]));
        var pipe = rig.Drawing.Point("smoke");
        rig.Put(rig.Effect("exhaust", static p => [p.Soot(16, 0.1f, 0.6f).For(0.7f)]), pipe, "torso");
        // Exhaust and smoke hang on the torso rather than on "pipe", so they don't swing when the
        // pipe dangles.
        var smoke = rig.Put(rig.Running("Smoke", static p => p.Soot(9, 0.2f, 0.9f)).Asleep(), pipe, "torso");
        return rig.Finish(new WalkInBoss { SmokeEffect = smoke }, RitaActs.All);
    }

    public static Node SpiderBoss(World world)
    {
        var rig = new BossRig(world, "forest").Dangle(25, "knitting", "pearl").Dangle(12, "crown").Dangle(4, "hair");
        // Brood puts its spawn point on the ground before Finish runs. Finish then uses the
        // component twice, as the attacker's distance attack and as a part of the root.
        return rig.Finish(new WalkInBoss(), QueenActs.All, rig.Brood(health: 0.008f, "worlds/forest/spiderling-royal"));
    }

    public static Node ZombieBeachBoss(World world)
    {
        var rig = new BossRig(world, "beach") { SpawnDistance = 3 }.Dangle(30, "bait").Dangle(14, "stalk-front", "stalk-back", "vane");
        // The lighthouse stays in sight while the crab is under the sand.
        rig.Inner("torso", "crab");
        // "torso" is now the outer joint and "crab" the inner one, so the shell becomes a
        // neighbour of the crab: hiding or moving "crab" leaves it alone, while moving "torso"
        // takes both.
        rig["torso"].Add(rig["shell"]);
        var mound = rig.Drawing["mound"].Pivot;
        var wake = rig.Put(rig.Running("Wake", static p => p.Dust(0, 3, 1.1f).Tinted(Sand).Trailing(7).For(10)), mound);
        rig.Put(rig.Effect("sand", static p => [p.Dust(12, 4.5f, 1.1f).Tinted(Sand)]), mound);
        // Drawing points grow downwards, and Put turns them over: this lies 120 points to the left
        // of the mound, on the tower's side, and 20 above it.
        rig.Put(rig.Effect("breakout", static p => [p.Dust(26, 6, 1.8f).Tinted(Sand), p.Debris(26, 15, 1, Bits.Dust).Tinted(Sand)]), mound + new Vector2(-120, -20));
        return rig.Finish(new ZombieBeachBoss { GroundMoveEffect = wake.Need<ParticleSystem>() }, CrabActs.All);
    }

    public static Node SteampunkBoss(World world)
    {
        // A stance of 50 moves the front foot's default point 25 points to the right of its ankle
        // and the back one's 25 to the left.
        var rig = new BossRig(world, "works").Walk(stance: 50).Roll(90, "wheel").Dangle(25, "watch", "tail").Dangle(5, "hat");
        rig.Put(rig.Effect("steam", static p => [p.Steam(75)]), rig.Drawing["whistle"].Pivot + new Vector2(0, -70), "torso");
        return rig.Finish(new WalkInBoss(), PunctualActs.All);
    }

    public static Node CircusBoss(World world)
    {
        var rig = new BossRig(world, "circus") { StopDelay = 0.12f, SmokesWhenDead = false }.Roll(122, "ball").Dangle(30, "peanut", "tail").Dangle(14, "tail-coat");
        // Done after Roll, so that the light hangs on the outer joint and doesn't turn with the
        // ball.
        rig["ball"].Add(rig["ball-light"].At(0, 0));
        var hoop = rig.Drawing["flames"].Pivot;
        // Shares its point with the embers but hangs on the hoop, and sleeps at first; the boss is
        // given the particle system itself, not the node.
        var sparks = rig.Put(rig.Running("sparks", static p => p.Sparks(34, 17, 1.3f)).Asleep(), hoop, "hoop");
        rig.Put(rig.Running("Embers", static p => p.Embers(7, 1.4f)), hoop, "flames");
        rig.Put(rig.Effect("confetti", static p => [p.Flutter(34, 15, 1, "confetti-red", "confetti-blue", "confetti-yellow", "confetti-green", "confetti-violet")]),
            rig.Drawing["rabbit"].Pivot, "rider-head");
        return rig.Finish(new CircusBoss { CircusSparks = sparks.Need<ParticleSystem>() }, RingmasterActs.All);
    }

    public static Node PrimalBoss(World world)
    {
        var rig = new BossRig(world, "jungle") { SpawnDistance = 4.6f }.Dangle(14, "cape", "tail-2").Dangle(10, "crown");
        rig.Put(rig.Effect("glints", static p => [p.Twinkles(4, 0.5f, 0.9f, Bits.Sparkles)]), new Vector2(110, 390), "arm-back");
        return rig.Finish(new PrimalBoss(), GorgeousActs.All);
    }

    public static Node MushroomBoss(World world)
    {
        // Standing nearer shifts what Finish derives from Distance: his blows land at 0.75 - 4.5 =
        // -3.75, and the box that shots hit begins at 2.1 - 4.5 = -2.4.
        var rig = new BossRig(world, "marsh") { Distance = 4.5f }.Dangle(16, "clock", "teddy").Dangle(4, "robe", "crown");
        rig.Put(rig.Effect("spores", static p => [p.Spores("worlds/marsh/spore-1", "worlds/marsh/spore-2", "worlds/marsh/spore-3")]), rig.Drawing.Point("muzzle") + new Vector2(70, 0));
        return rig.Finish(new MushroomBoss(), ToadActs.All);
    }

    public static Node WinterBoss(World world)
    {
        var rig = new BossRig(world, "winter") { SmokesWhenDead = false }.Dangle(28, "chair").Dangle(6, "quiff");
        var ball = new SpriteView { Sprite = world.Drawings["worlds/winter/shot-boss"].Whole, Order = OrderInLayerConstants.FrontRoadEffect };
        // Lies on the ground outside Whole, so his clips don't carry it and Finish doesn't count
        // it among his front sprites.
        rig.Put(new Node("shot") { ball }.Asleep(), rig.Drawing.Point("muzzle"));
        rig.Ground.Add(rig.Effect("snow", p => [p.Dust(6, 3, 0.9f), p.Debris(5, 7, 0.5f, Bits.Snow)]));
        rig.Reach.Add(rig.Effect("splat", p => [p.Bang(2, "dust-1"), p.Debris(14, 10, 0.9f, Bits.Dust), p.Debris(10, 12, 1, Bits.Frost), p.Flutter(12, 10, 0.7f, Bits.Snow)]));
        rig.Put(rig.Effect("whistle blast", static p => [p.Steam(150)]), rig.Drawing["whistle"].Pivot + new Vector2(-90, -10), "head");
        return rig.Finish(new WinterBoss(), CoachActs.All);
    }

    public static Node MilitaryBoss(World world)
    {
        var rig = new BossRig(world, "camp") { SmokesWhenDead = false }.Walk(stance: 44).Dangle(22, "belt").Dangle(8, "hat");
        var target = rig.Put(new Node("Gun's target"), rig.Drawing.Point("reach"));
        // Aiming gets the inner joint to itself, so it and the clips that move "gun" don't
        // overwrite each other.
        rig.Inner("gun", "aim").Add(new Aiming(target));
        var trigger = rig.Put(rig.Running("trigger", static p => p.MuzzleFlashes(10, 0.9f)).Turned(180).Asleep(), rig.Drawing.Point("muzzle"), "barrels");
        var gun = new BulletsHolder { BulletTemplate = world.Assets.Template(Crayon), BulletPoint = trigger, Speed = 15 };
        // The holder needs the trigger as its BulletPoint, so the trigger is made first and takes
        // the holder in afterwards; the two sleep and wake together.
        trigger.Add(gun);
        // One order below the layer of his near limbs, so the mark is drawn behind them.
        var mark = rig.Effect("mark", static p => [p.Hole(0.9f, 2.2f, "worlds/camp/mark-boss")], OrderInLayerConstants.ElephantFrontLegs - 1);
        rig.Reach.Add(mark.At(-0.7f, 0).Turned(8));
        // Finish sets the health bar on the root; this point moves with the torso and gives the
        // boss something for the bar to follow.
        var barPlace = rig.Put(new Node("Health bar place"), new Vector2(400, -50), "torso");
        return rig.Finish(new MilitaryBoss { BulletsHolder = gun, BulletsTarget = target, HealthBarFollowPoint = barPlace }, GeneralActs.All);
    }

    public static Node SpaceInsectBoss(World world)
    {
        var rig = new BossRig(world, "moon").Dangle(20, "bell").Dangle(9, "cow", "feelers", "crown");
        return rig.Finish(new WalkInBoss(), EmperorActs.All, rig.Brood(health: 0.008f, "worlds/moon/mite-royal", escort: 2));
    }

    /// <summary>What the general fires.</summary>
    public static Node Crayon(World world) => new()
    {
        new Body { GravityScale = 0, Freeze = Freeze.Rotation },
        new BoxCollider { IsTrigger = true, Size = new Vector2(0.5f, 0.2f) },
        new BossBullet { LifeTime = 1, OnBulletHitEnemyEffectName = EffectName.GunBoosterHead, OnBulletHitGroundEffectBottomName = EffectName.RoadBulletHole },
        new Node("Look") { new SpriteView { Sprite = world.Drawings["worlds/camp/shot-boss"].Whole, Order = OrderInLayerConstants.FrontRoadEffect } }.Turned(180).Scaled(0.8f),
    };
}
