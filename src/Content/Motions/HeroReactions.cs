/*
 * Turns what happens to the hero into motion: clips are built from four shared poses, and
 * Controller picks among them by the names of flags and triggers. Two layers run side by side, one
 * for the body and one for the gun, and the shot itself is raised by the gun's Fire clip, not by
 * the body. Cheer starts one block height below his place and Wonder one above it, so both count
 * on the tower's height having changed before they play. Triumph, Leave and the fall do not lead
 * back to standing by themselves.
 */
using Zorvel.Content.Templates.Towers;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Motions;

/// <summary>What the hero does on his tower: he fires, flinches, cheers, clings on, comes, goes and falls.</summary>
public static class HeroReactions
{
    /// <summary>
    /// Names the part that carries the whole body, so a move or turn of it adds to whatever pose
    /// the limbs hold. HeroFall uses the same name for its tumble, so the two must agree.
    /// </summary>
    private const string Figure = "Figure";

    /// <summary>
    /// Users scale this pose to set how deep he goes: Throw takes 2.4 of it, which sinks the torso
    /// by 0.24 instead of 0.1, and Wonder ends on 0.4. Seven clips draw on it, so a new number here
    /// shows in all of them.
    /// </summary>
    private static readonly Pose Crouch = new()
    {
        ["torso"] = new(-7, 0, -0.1f, 0.06f), ["head"] = (-5, 0, -0.03f),
        ["leg-front"] = (6, -0.05f, 0), ["leg-back"] = (-6, 0.05f, 0),
    };

    /// <summary>
    /// Runs against Crouch in nearly every number: the torso rises by 0.12 where Crouch sinks by
    /// 0.1. A small share of it after a landing, such as 0.4 in Arrive, therefore reads as a
    /// rebound before he comes to rest.
    /// </summary>
    private static readonly Pose Stretched = new()
    {
        ["torso"] = new(6, 0, 0.12f, -0.07f), ["head"] = (11, 0, 0.03f),
        ["leg-front"] = (-4, 0, 0.02f), ["leg-back"] = (5, 0, 0.02f),
    };

    /// <summary>
    /// The pose for having no ground underfoot, with the legs turned apart by -14 and 16. Arrive
    /// starts in it and Leave ends in it without returning to rest, so he is still in the air when
    /// he passes through the portal.
    /// </summary>
    private static readonly Pose Clinging = new()
    {
        ["torso"] = new(13, -0.05f, 0.09f, -0.08f), ["head"] = (16, -0.02f, 0.06f),
        ["leg-front"] = (-14, -0.03f, 0.05f), ["leg-back"] = (16, 0.05f, 0.05f),
    };

    /// <summary>
    /// Leaves the legs out, so a hit moves his upper body only. Flinch also plays it at -0.2, where
    /// the torso's 9 becomes -1.8, to swing him slightly past rest.
    /// </summary>
    private static readonly Pose Struck = new()
    {
        ["torso"] = new(9, -0.06f, -0.01f, 0.03f), ["head"] = (9, -0.02f, 0),
    };

    /// <summary>One shot a second: it leaves at once, the gun kicks, and he pumps the next one in.</summary>
    private static readonly Clip Fire = Clip.Loop("fire", 1)
        .Call(0, nameof(BaseAnimator.AttackEvent))
        .Move("Grip", (0, 0, 0), (0.05f, -0.2f, 0.02f, Ease.OutQuint), (0.25f, 0.03f, 0), (0.38f, 0, 0), (0.9f, 0, 0))
        .Turn("Grip", (0, 0), (0.05f, 10, Ease.OutQuint), (0.28f, -3), (0.42f, 0), (0.52f, 9), (0.66f, -4), (0.8f, 0))
        .Move("arm-front", (0, 0, 0), (0.45f, 0, 0), (0.54f, -0.09f, 0), (0.64f, 0.03f, 0), (0.74f, 0, 0));

    /// <summary>The body takes the kick.</summary>
    private static readonly Clip Kick = Clip.Loop("kick", 1)
        .Turn("torso", (0, 0), (0.07f, 6, Ease.OutQuint), (0.3f, -1), (0.45f, 0), (0.55f, -2), (0.7f, 0))
        .Turn("head", (0, 0), (0.08f, -4), (0.3f, 1), (0.5f, 0));

    /// <summary>
    /// The blow peaks at 0.25 of 0.35 seconds, about 0.09 seconds in. The eyes narrow to a quarter
    /// of their height from 0.07 to about 0.25 seconds and are open again at the end. It starts and
    /// ends at rest, so the short blends from and to the standing pose have little to bridge.
    /// </summary>
    private static readonly Clip Flinch = Clip.Once("flinch", 0.35f)
        .Rest(0).Pose(0.25f, Struck, Ease.OutQuad).Pose(0.6f, Struck * -0.2f).Rest(1)
        .Scale("eyes", (0, 1, 1), (0.2f, 1, 0.25f), (0.7f, 1, 0.25f), (1, 1, 1));

    /// <summary>His whole body goes after the grenade.</summary>
    private static readonly Clip Throw = Clip.Once("throw", 0.55f)
        .Pose(0, Stretched * 1.8f).Pose(0.3f, Crouch * 2.4f, Ease.OutQuint).Pose(0.7f, Stretched * 0.4f).Rest(1)
        .Move(Figure, (0, -0.08f, 0.1f), (0.3f, 0.14f, 0, Ease.OutQuint), (1, 0, 0))
        .Lag("head", 0.06f);

    /// <summary>Is tossed up by the new block under him and enjoys it. He begins where he stood before.</summary>
    private static readonly Clip Cheer = Clip.Once("cheer", 0.9f)
        .Rest(0).Pose(0.1f, Crouch * 1.5f).Pose(0.26f, Stretched * 1.3f).Pose(0.48f, Stretched).Pose(0.64f, Crouch * 1.3f).Pose(0.8f, Stretched * 0.3f).Rest(1)
        .Move(Figure, (0, 0, -PlayerTower.BlockHeight), (0.14f, 0, 0.15f, Ease.Linear), (0.34f, 0, 0.65f, Ease.OutQuad), (0.56f, 0, 0, Ease.InQuad), (1, 0, 0))
        .Turn("Grip", (0, 0), (0.14f, -12), (0.34f, 34), (0.52f, 28), (0.7f, -6), (1, 0))
        .Lag("head", 0.05f);

    /// <summary>Leaps again and again and swings his gun: the level is won.</summary>
    private static readonly Clip Triumph = Clip.Loop("triumph", 0.8f)
        .Pose(0, Crouch * 1.4f).Pose(0.22f, Stretched * 1.4f).Pose(0.45f, Stretched).Pose(0.7f, Crouch * 1.5f, Ease.InQuad).Pose(0.85f, Crouch * 0.7f)
        .Move(Figure, (0, 0, 0), (0.1f, 0, 0), (0.4f, 0, 0.8f, Ease.OutQuad), (0.68f, 0, 0, Ease.InQuad), (1, 0, 0))
        .Turn(Figure, (0, 0), (0.1f, 0), (0.4f, 7), (0.68f, 0))
        .Turn("Grip", (0, -10), (0.22f, 44, Ease.OutQuad), (0.5f, 30), (0.7f, -8))
        .Lag("head", 0.05f);

    /// <summary>Drops as the tower gets lower, and looks down at what is gone.</summary>
    private static readonly Clip Wonder = Clip.Once("wonder", 0.8f)
        .Move(Figure, (0, 0, PlayerTower.BlockHeight), (0.3f, 0, 0, Ease.InQuad), (1, 0, 0))
        .Rest(0).Pose(0.15f, Clinging * 0.7f).Pose(0.4f, Crouch * 1.4f).Pose(0.6f, Crouch * 0.4f).Rest(1)
        .Turn("head", (0, 0), (0.32f, -12), (0.7f, -12), (1, 0));

    /// <summary>Hangs in the air while the blocks drop from under him, and lands hard.</summary>
    private static readonly Clip Cling = Clip.Once("cling", 0.75f)
        .Rest(0).Pose(0.12f, Clinging, Ease.OutQuad).Pose(0.3f, Clinging).Pose(0.45f, Crouch * 1.6f, Ease.InQuad).Pose(0.72f, Stretched * 0.25f).Rest(1)
        .Scale("eyes", (0, 1, 1), (0.1f, 1.2f, 1.25f), (0.36f, 1.2f, 1.25f), (0.45f, 1, 0.3f), (0.65f, 1, 1))
        .Turn("Grip", (0, 0), (0.14f, 30), (0.32f, 24), (0.46f, -16), (0.7f, 4), (1, 0))
        .Lag("head", 0.04f);

    /// <summary>Drops out of the air and lands in a deep crouch.</summary>
    private static readonly Clip Arrive = Clip.Once("arrive", 1.3f)
        .Call(0, nameof(PortalLeap.FallFromPortal))
        .Pose(0, Clinging).Pose(0.53f, Clinging * 0.8f).Pose(0.62f, Crouch * 2, Ease.OutQuad).Pose(0.74f, Crouch * 1.4f).Pose(0.88f, Stretched * 0.4f).Rest(1)
        .Turn("Grip", (0, 30), (0.54f, 26), (0.64f, -22), (0.8f, 6), (1, 0));

    /// <summary>Crouches and leaps into the portal.</summary>
    private static readonly Clip Leave = Clip.Once("leave", 0.95f)
        .Rest(0).Pose(0.22f, Crouch * 1.8f).Pose(0.34f, Stretched * 1.4f).Pose(1, Clinging)
        .Turn(Figure, (0, 0), (0.3f, 0), (1, -60))
        .Call(0.26f, nameof(PortalLeap.LeapIntoPortal));

    /// <summary>
    /// Must stay below the clips, since static fields are filled in order and the states would
    /// otherwise receive null. Both layers answer to "attack", and Kick and Fire both last one
    /// second, so the body jerks at the rate of the shots; change the two lengths together. The gun
    /// layer looks at "attack" alone, so a flinch or a cheer of the body does not take it out of
    /// "fire". States without a To, which are "triumph", "leave" and "fall", can be left only
    /// through a FromAny.
    /// </summary>
    public static readonly AnimationController Controller = new()
    {
        new AnimationLayer("body")
        {
            // "damage" leads to a flinch from "stand" and "shoot" only, so a hit does not cut a
            // throw, a cheer or a leap short. After the flinch he goes to "stand" first, and from
            // there on to "shoot" if "attack" still holds.
            new AnimationState("stand", HeroMotions.Idle)
                .To("shoot", 0.08f, When.Is("attack"))
                .To("flinch", 0.04f, When.Triggered("damage")),
            new AnimationState("shoot", Kick)
                .To("stand", 0.15f, When.Not("attack"))
                .To("flinch", 0.04f, When.Triggered("damage")),
            new AnimationState("flinch", Flinch).To("stand", 0.1f, When.Over),
            new AnimationState("throw", Throw).To("stand", 0.1f, When.Over),
            new AnimationState("cheer", Cheer).To("stand", 0.15f, When.Over),
            new AnimationState("triumph", Triumph),
            new AnimationState("wonder", Wonder).To("stand", 0.15f, When.Over),
            new AnimationState("cling", Cling).To("stand", 0.15f, When.Over),
            new AnimationState("arrive", Arrive).To("stand", 0.15f, When.Over),
            new AnimationState("leave", Leave),
            new AnimationState("fall", HeroFall.Clip),
        }
        .FromAny("fall", 0.03f, When.Triggered("death"))
        .FromAny("leave", 0.05f, When.Is("jumpIntoPortal"))
        .FromAny("arrive", 0, When.Triggered("jumpFromPortal"))
        .FromAny("triumph", 0.1f, When.Triggered("victory"))
        .FromAny("throw", 0.03f, When.Triggered("booster"))
        .FromAny("cheer", 0.05f, When.Triggered("addBlock"))
        .FromAny("wonder", 0.05f, When.Triggered("removeMenuBlock"))
        .FromAny("cling", 0.05f, When.Triggered("removeGameBlock")),
        new AnimationLayer("gun")
        {
            new AnimationState("ready").To("fire", 0, When.Is("attack")),
            new AnimationState("fire", Fire).To("ready", 0.1f, When.Not("attack")),
        },
    };
}
