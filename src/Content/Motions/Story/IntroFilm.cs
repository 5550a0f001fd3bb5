/*
 * Builds one clip of 18.4 seconds that holds the whole film. Build makes the clip and wraps it in
 * a new Shot for each of the four scene methods, which write their keys through it and return
 * nothing. Times count from the start of the film, not of the shot, and most of them hang on named
 * moments such as Impact or Crash, so that sound, shake and movement shift together. Several calls
 * may write to the same track of a part, so their spans have to follow one another. Part names are
 * plain strings that must match the nodes of the drawing.
 */
using System.Numerics;
using Zorvel.Modes.Story;

namespace Zorvel.Content.Motions;

/// <summary>How it all began, in four shots and without a word.</summary>
internal static class IntroFilm
{
    /// <summary>The names of the shots' nodes, in the order of their drawings.</summary>
    public static readonly IReadOnlyList<string> Shots = [nameof(Evening), nameof(Supper), nameof(Garage), nameof(Strike)];

    public static Clip Build()
    {
        // The length comes first because Shot divides each time by it: 9.2 seconds becomes 0.5 of
        // the clip. Another length leaves the first three shots at their seconds and moves only
        // the end of Strike.
        var film = Clip.Once("intro", 18.4f);
        // Each shot ends where the next begins. The name given here is that of the node and must
        // also stand in Shots; nameof keeps the two together when a method is renamed.
        Evening(new Shot(film, nameof(Evening), 0, 4.5f));
        Supper(new Shot(film, nameof(Supper), 4.5f, 8.5f));
        Garage(new Shot(film, nameof(Garage), 8.5f, 13.5f));
        Strike(new Shot(film, nameof(Strike), 13.5f, film.Length));
        return film;
    }

    /// <summary>The hero sleeps on his roof while a comet falls on the graveyard.</summary>
    private static void Evening(Shot shot)
    {
        // The comet lands at this second; what sleeps stops here, and what wakes starts here or
        // shortly after.
        const float Impact = 3.2f;
        // The camera begins close on the sleeper, is wide by second 2 and rests until 0.3 after
        // the impact, so the fall and the blow are seen whole. Waves with until: Impact come back
        // to rest there: the belly goes 1, 1.035, 0.965, 1.035, 0.965 and is 1 again at 3.2.
        shot.Camera(0, 1.5f, 480, 1280).Camera(0.5f, 1.48f, 480, 1268).Camera(2, 1).Camera(Impact + 0.3f, 1).Camera(shot.End, 1.3f, 500, 1170)
            .Sound(0.02f, StoryCue.StoryLullaby)
            .Pulse("stars", 0.015f, 1.4f).Turn("fair", (0, 0), (shot.End, 30, Ease.Linear))
            .Move("cloud-1", (0, -30, 0), (shot.End, 0, 0, Ease.Linear)).Move("cloud-2", (0, 40, 0), (shot.End, 0, 0, Ease.Linear))
            .Swing("hammock", 1.2f, 3).Pulse("belly", 0.035f, 1.6f, until: Impact).Pulse("bubble", 0.4f, 1.6f, until: Impact)
            .Swing("cat-tail", 12, 1.1f, until: Impact);

        // The comet starts up and to the left of its drawn place and gathers speed until it is
        // hidden at the impact, where the blast takes over. The moon changes its look at 2.3 and
        // then turns after the comet.
        shot.Sound(1.6f, StoryCue.RocketLaunch).Show(1.6f, Impact, "comet")
            .Move("comet", (1.6f, -480, -860), (Impact, 290, 520, Ease.InSine)).Swing("comet", 3, 0.16f, 1.6f, Impact).Pulse("comet-glow", 0.08f, 0.2f, 1.6f, Impact)
            .Swap(2.3f, "moon-asleep", "moon-awake").Size("moon", (2.3f, 1), (2.4f, 1.15f), (2.6f, 1)).Turn("moon", (2.4f, 0), (Impact, -14));

        // Pop and Pulse both write the size of the blast, so the pulse waits until 3.5, when the
        // pop, done at 3.45, has reached 1. The bubble swells from 1 to 1.9 and vanishes at 3.4
        // with its sound. The cat is stretched as it leaps and flattened at 4.0, just after it
        // lands at 3.95.
        shot.Sound(Impact, StoryCue.RocketExplosion).Shake(Impact, 34).Flare(Impact)
            .Show(Impact, shot.End, "blast").Pop("blast", Impact).Pulse("blast", 0.06f, 0.22f, Impact + 0.3f)
            .Sound(Impact + 0.2f, StoryCue.CreaturesBalloonPop).Size("bubble", (Impact + 0.18f, 1.9f)).Show(0, Impact + 0.2f, "bubble")
            .Swap(Impact + 0.2f, "hero-asleep", "hero-awake").Turn("hero-head", (Impact + 0.2f, 0), (Impact + 0.4f, 16, Ease.OutBack))
            .Move("cat", (Impact, 0, 0), (Impact + 0.3f, 0, -170, Ease.OutQuad), (Impact + 0.5f, 0, -170), (Impact + 0.75f, 0, 0, Ease.InQuad))
            .Squash("cat", (Impact, 1, 1), (Impact + 0.1f, 0.85f, 1.25f), (Impact + 0.72f, 1, 1), (Impact + 0.8f, 1.2f, 0.8f), (Impact + 1, 1, 1))
            .Swing("cat-tail", 25, 0.14f, Impact + 0.05f);
    }

    /// <summary>The dead rise, with napkins on.</summary>
    private static void Supper(Shot shot)
    {
        // The clerk breaks out at Guest and starts to eat at Hunger; the camera stands still at
        // full width between 6.2 and 7 to leave room for him.
        const float Guest = 6.4f, Hunger = 7;
        shot.Camera(shot.Start, 1.6f, 560, 600).Camera(5, 1.56f, 560, 620).Camera(6.2f, 1).Camera(Hunger, 1).Camera(shot.End, 1.3f, 540, 1180)
            .Sound(shot.Start, StoryCue.StorySupper, StoryCue.CreaturesZombieWalking)
            .Turn("light", (shot.Start, -4), (shot.End, 4, Ease.Linear)).Pulse("comet", 0.05f, 0.5f).Bob("bats", 14, -22, 0.7f);

        // Each hand comes up from 120 units below its place and waves from its own second, so the
        // three are out of step.
        foreach (var (hand, time) in new[] { ("hand-1", 4.7f), ("hand-2", 4.9f), ("hand-3", 5.1f) })
            shot.Move(hand, (time, 0, 120), (time + 0.2f, 0, 0, Ease.OutBack)).Swing(hand, 14, 0.5f, time);

        // A name in this list needs nodes for its arm, head and jaw as well, since their paths are
        // put together from it.
        foreach (var (guest, time) in new[] { ("granny", 5.3f), ("cook", 5.7f) })
        {
            shot.Sound(time, StoryCue.AdditionalCreatureDeath).Move(guest, (time, 0, 520), (time + 0.4f, 0, 0, Ease.OutBack))
                .Swing($"{guest}-arm", 14, 0.5f, time).Swing($"{guest}-head", 5, 1, time).Bob($"{guest}-jaw", 0, -7, 0.5f, time);
        }

        // The clerk shoots 30 units too high and settles by 6.85. Fork, knife, jaw and eyes share
        // a period of 0.36 and the head takes twice that, which keeps the meal in one beat.
        shot.Sound(Guest, StoryCue.CreaturesJumpScream).Shake(Guest + 0.1f, 22)
            .Move("clerk", (Guest, 0, 940), (Guest + 0.25f, 0, -30, Ease.OutQuad), (Guest + 0.45f, 0, 0))
            .Show(Guest + 0.05f, Guest + 1, "clods").Move("clods", (Guest, 0, 200), (Guest + 0.35f, 0, -60, Ease.OutQuad), (Guest + 1, 0, 900, Ease.InQuad))
            .Sound(Hunger, StoryCue.CreaturesZombieAttack).Sound(Hunger + 0.75f, StoryCue.CreaturesZombieAttack)
            .Swing("clerk-arm-fork", 14, 0.36f, Hunger).Swing("clerk-arm-knife", 14, 0.36f, Hunger).Swing("clerk-head", 3, 0.72f, Hunger)
            .Bob("clerk-jaw", 0, -14, 0.36f, Hunger).Swing("clerk-tongue", 9, 0.3f, Guest).Pulse("clerk-eyes", 0.06f, 0.36f, Hunger).Swing("worm", 15, 0.45f, Guest);
    }

    /// <summary>Granny Bolt unveils the cart and gives the hero his helmet.</summary>
    private static void Garage(Shot shot)
    {
        // The cover flies off, the helmet lands, the hero grins: each of these moments ends one
        // look and starts the next.
        const float Unveiling = 9.5f, Bonk = 11.2f, Grin = 12.2f;
        shot.Camera(shot.Start, 1.25f, 640, 800).Camera(Unveiling - 0.2f, 1.2f, 620, 820).Camera(Unveiling + 0.3f, 1).Camera(Grin, 1.04f).Camera(shot.End - 0.4f, 1.7f, 760, 1150)
            .Sound(shot.Start, StoryCue.StoryGarage).Swing("lamp", 4, 2.2f).Swing("narrator-head", 3, 1.6f)
            .Pop("peeper-1", 8.7f).Pop("peeper-2", 9).Swing("peeper-1", 7, 0.8f).Swing("peeper-2", -7, 0.9f);

        // The back arm winds up before the moment and swings into its drawn pose after it. The
        // cover is hidden at 9.75, when its flight, shrinking and fading end; what lies beneath
        // shows from 9.68, so no gap is seen.
        shot.Sound(Unveiling, StoryCue.Swoosh, StoryCue.ChestOpen)
            .Turn("narrator-arm-back", (Unveiling - 0.3f, -125), (Unveiling, -132), (Unveiling + 0.3f, 0, Ease.OutBack))
            .Show(shot.Start, Unveiling + 0.25f, "cover").Move("cover", (Unveiling, 0, 0), (Unveiling + 0.25f, -80, -560, Ease.InQuad))
            .Size("cover", (Unveiling, 1), (Unveiling + 0.25f, 0.45f)).Turn("cover", (Unveiling, 0), (Unveiling + 0.25f, -40))
            .Fade("cover", (Unveiling + 0.12f, 1), (Unveiling + 0.25f, 0))
            .Show(Unveiling + 0.18f, shot.End, "sheet", "shine", "glints").Swing("sheet", 6, 0.6f, Unveiling)
            .Pop("shine", Unveiling + 0.18f, 0.4f).Pulse("shine", 0.05f, 0.8f, Unveiling + 0.6f).Pulse("glints", 0.02f, 0.4f, Unveiling);

        // The arm reaches its drawn pose exactly at the blow. The faces share their borders, wide
        // until 11.2, dazed until 12.2 and then grinning, so one is on at a time.
        shot.Sound(Bonk, StoryCue.ShopTowerPortalX1).Shake(Bonk, 14)
            .Turn("narrator-arm-front", (Bonk - 0.7f, -36), (Bonk - 0.12f, -48), (Bonk, 0, Ease.InQuad))
            .Show(shot.Start, Bonk, "hero-hair", "hero-wide").Show(Bonk, Grin, "hero-dazed", "bonk").Pop("bonk", Bonk, 0.2f).Swing("bonk", 8, 0.4f, Bonk, Grin)
            .Move("hero-head", (Bonk - 0.02f, 0, 0), (Bonk + 0.05f, 0, 22), (Grin - 0.1f, 0, 16), (Grin + 0.1f, 0, 0))
            .Swing("hero-head", 3, 0.45f, Bonk, Grin).Move("cup", (Bonk, 0, 0), (Bonk + 0.15f, 0, -44, Ease.OutQuad), (Bonk + 0.3f, 0, 0, Ease.InQuad));

        shot.Sound(Grin, StoryCue.MilitaryTractorSpawn).Show(Grin, shot.End, "hero-grin")
            .Swing("pipes", 3, 0.1f, Grin).Bob("chassis", 0, 4, 0.12f, Grin).Swing("cup", 6, 0.14f, Grin).Swing("ram", 2, 0.3f, Grin);
    }

    /// <summary>The cart bursts through the door, and the dead fly like skittles.</summary>
    private static void Strike(Shot shot)
    {
        // Wreckage reaches its drawn place at Spread, hangs nearly still until Away, and then
        // leaves.
        const float Crash = 14.6f, Spread = Crash + 0.3f, Away = 16.4f;
        shot.Camera(shot.Start, 1.12f, 596, 1060).Camera(Crash - 0.05f, 1.3f, 660, 1170).Camera(Spread, 1, easing: Ease.OutQuad)
            .Camera(Away, 1.06f).Camera(Away + 0.4f, 1.06f).Camera(shot.End - 0.3f, 1.6f, 345, 1280)
            .Sound(shot.Start, StoryCue.StoryRunUp, StoryCue.CheckpointSpeedUp)
            .Show(shot.Start, Crash, "door").Bob("door", 5, 2, 0.09f, until: Crash);

        // The bang pops until 14.85, pulses from 14.9 to 16.4 and shrinks to nothing at 16.7, when
        // it is hidden; all three write its size and must keep this order.
        shot.Sound(Crash, StoryCue.NestExplosion, StoryCue.CreaturesDeath).Theme(Crash).Shake(Crash, 40).Flare(Crash)
            .Show(Crash, shot.End, "rays", "chassis", "shadow", "dust", "teeth").Turn("rays", (Crash, -6), (shot.End, 6, Ease.Linear))
            .Show(Crash, Away + 0.3f, "bang").Pop("bang", Crash).Pulse("bang", 0.06f, 0.3f, Spread, Away).Size("bang", (Away + 0.3f, 0, Ease.InBack))
            .Show(Crash, Away + 0.5f, "stars").Pop("stars", Crash, 0.3f).Size("stars", (Away, 1.08f), (Away + 0.6f, 5, Ease.InQuad))
            .Pop("dust", Crash, 0.4f).Size("dust", (Away + 0.3f, 1.25f), (Away + 1.1f, 0));

        Cart(shot, Crash, Spread, Away);
        Skittles(shot, Crash, Spread, Away);
        // The narrator slides in from the left only at 16.8, when the cart is all but gone, and
        // stops rocking on arrival at 17.5.
        shot.Sound(Away, StoryCue.Swoosh)
            .Show(Away + 0.4f, shot.End, "narrator").Move("narrator", (Away + 0.4f, -400, 0), (Away + 1.1f, 0, 0, Ease.OutQuad))
            .Swing("narrator", 3, 0.35f, Away + 0.4f, Away + 1.1f);
    }

    private static void Cart(Shot shot, float crash, float spread, float away)
    {
        // The shadow follows the cart sideways after Spread but not upwards, so the cart seems to
        // lift off as it rises 24 units.
        shot.Move("chassis", (crash, -120, 20), (spread, 0, 0, Ease.OutQuad), (away, 40, -24, Ease.Linear), (away + 0.45f, 1300, 0, Ease.InQuad))
            .Size("chassis", (crash, 0.6f), (spread, 1, Ease.OutQuad)).Turn("chassis", (spread, 0), (away, -2), (away + 0.3f, 12))
            .Move("shadow", (spread, 0, 0), (away, 40, 0, Ease.Linear), (away + 0.45f, 1300, 0, Ease.InQuad))
            .Move("helmet", (crash, 0, 0), (spread + 0.3f, -8, -30), (away, 0, 0)).Pulse("flame", 0.2f, 0.14f, crash).Swing("hero-gun", 3, 0.8f, crash);
        // The angles carry the slow motion: 200 degrees in 0.3 seconds, only 320 more in the next
        // 1.5, then 580 in half a second.
        for (var wheel = 1; wheel <= 4; wheel++)
            shot.Turn($"wheel-{wheel}", (crash, 0), (spread, 200, Ease.Linear), (away, 520, Ease.Linear), (away + 0.5f, 1100, Ease.Linear));
    }

    /// <summary>All that is hit reaches its drawn place at once, hangs there in slow motion and spins away.</summary>
    private static void Skittles(Shot shot, float crash, float spread, float away)
    {
        (string Name, float Turn, Vector2 Stand, Vector2 Exit)[] dead =
        [
            ("granny", -24, new(100, 1080), new(500, -900)), ("lamp", 52, new(520, 1140), new(-500, -800)),
            ("cook", -30, new(70, 760), new(800, -500)), ("clerk", -108, new(-10, -90), new(800, 500)),
        ];
        // Stand is where a figure is hit and Exit where it flies, both counted from its drawn
        // place. The lamp is in the table too and so needs eyes and arms like the others.
        foreach (var (name, turn, stand, exit) in dead)
        {
            // This gives only the angle at the crash; Fling adds the later keys to the same track
            // and brings it to 0 at spread.
            shot.Swap(crash, $"{name}-eyes", $"{name}-eyes-out").Swing($"{name}-arms", 9, 0.4f).Turn(name, (crash, turn));
            Fling(name, stand, exit);
        }

        (string Name, Vector2 Drawn)[] splinters =
        [
            ("plank-1", new(500, 250)), ("plank-2", new(720, 740)), ("plank-3", new(84, 560)),
            ("plank-4", new(990, 1440)), ("plank-5", new(380, 1800)), ("plank-6", new(1020, 430)),
        ];
        foreach (var (name, drawn) in splinters)
        {
            // The way from the plank's drawn place to one point in the door, so all planks burst
            // from there: for plank-1, (300, 1170) less (500, 250) is (-200, 920).
            var toDoor = new Vector2(300, 1170) - drawn;
            shot.Show(crash, shot.End, name).Turn(name, (crash, -200));
            // It flies on straight away from the door, 1200 units far: about (255, -1173) for
            // plank-1. A plank drawn exactly on the door point would have no direction to
            // normalize.
            Fling(name, toDoor, Vector2.Normalize(-toDoor) * 1200);
        }
        // Strike already shows the teeth from the crash on, so only their flight is added.
        Fling("teeth", new(240, 1150), new(-100, -700));

        void Fling(string name, Vector2 from, Vector2 exit)
        {
            // The drift is 36 units along the way out, whatever its length, so exit must not be
            // zero. What leaves to the right spins clockwise, to the left counterclockwise. For
            // granny, (500, -900) gives a drift of about (17, -31) and a spin of 1.
            var (drift, spin) = (Vector2.Normalize(exit) * 36, MathF.Sign(exit.X));
            shot.Move(name, (crash, from.X, from.Y), (spread, 0, 0, Ease.OutQuad), (away, drift.X, drift.Y, Ease.Linear), (away + 0.6f, exit.X, exit.Y, Ease.InQuad))
                .Turn(name, (spread, 0, Ease.OutQuad), (away, 12 * spin, Ease.Linear), (away + 0.6f, 320 * spin, Ease.InQuad));
        }
    }
}
