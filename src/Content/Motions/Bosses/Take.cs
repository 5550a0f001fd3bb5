using System.Numerics;
using Zorvel.Content.Templates.Bosses;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>
/// Writes a clip of a boss as his drawing is read: seconds, degrees clockwise, pixels to the right and down. Each pose is
/// whole: a joint that it leaves out is at rest in it.
/// </summary>
internal sealed class Take
{
    /// <summary>Five checks of the attack.</summary>
    private const float BlowSeconds = 0.24f;

    private readonly Clip _clip;
    private readonly List<(float At, Pose Pose, Easing? Easing)> _keys = [];
    private readonly List<(string Joint, float By)> _lags = [];

    private Take(Clip clip) => _clip = clip;

    public float Length => _clip.Length;

    public static Take Loop(float seconds) => new(Clip.Loop("boss", seconds));

    public static Take Once(float seconds) => new(Clip.Once("boss", seconds));

    /// <summary>A jolt, a shudder under the explosions, then the fall with one bounce.</summary>
    public static Take Dying(Pose shocked, Pose fallen, float landsAt) => Once(landsAt + 1.6f)
        .Rest(0).Pose(0.14f, shocked, Ease.OutCubic).Between(0.2f, landsAt - 0.3f, shocked * 0.8f, shocked * 1.1f, 0.07f)
        .Pose(landsAt, fallen, Ease.InCubic).Pose(landsAt + 0.13f, fallen * 0.86f, Ease.OutQuad).Pose(landsAt + 0.28f, fallen, Ease.InQuad)
        .Scale(BossJoints.Whole, (landsAt - 0.02f, 1, 1), (landsAt + 0.04f, 1.05f, 0.93f), (landsAt + 0.16f, 0.99f, 1.02f), (landsAt + 0.3f, 1, 1))
        .Cue(landsAt, BossJoints.Crash).Call(landsAt, nameof(BaseBoss.ShakeDeadCamera));

    public static implicit operator Clip(Take take) => take.Finish();

    public Take Pose(float at, Pose pose, Easing? easing = null)
    {
        _keys.Add((at, pose, easing));
        return this;
    }

    public Take Rest(float at, Easing? easing = null) => Pose(at, new Pose(), easing);

    /// <summary>To and fro between two poses, with so many seconds from one to the other.</summary>
    public Take Between(float from, float until, Pose one, Pose other, float every)
    {
        for (var i = 0; from + i * every <= until + 0.001f; i++)
            Pose(from + i * every, i % 2 == 0 ? one : other);
        return this;
    }

    /// <summary>For a joint that no pose names.</summary>
    public Take Turn(string joint, params KeyFrame[] keys) =>
        With(_clip.Turn(joint, [.. keys.Select(key => new KeyFrame(Part(key.At), -key.Value, key.Easing))]));

    /// <inheritdoc cref="Turn"/>
    public Take Move(string joint, params PointFrame[] keys) =>
        With(_clip.Move(joint, [.. keys.Select(key => new PointFrame(Part(key.At), key.X * Screen.Unit, -key.Y * Screen.Unit, key.Easing))]));

    /// <summary>For a joint that no pose squashes.</summary>
    public Take Scale(string joint, params PointFrame[] keys) =>
        With(_clip.Scale(joint, [.. keys.Select(key => key with { At = Part(key.At) })]));

    /// <summary>Swings a joint to both sides, a whole number of times in the clip.</summary>
    public Take Wag(string joint, float degrees, int times = 1) =>
        Turn(joint, [.. Enumerable.Range(0, times * 2).Select(i => new KeyFrame(_clip.Length * i / (times * 2), i % 2 == 0 ? degrees : -degrees))]);

    public Take Blink(float at, params string[] eyes)
    {
        foreach (var eye in eyes)
            Scale(eye, (at, 1, 1), (at + 0.07f, 1, 0.15f), (at + 0.17f, 1, 1));
        return this;
    }

    public Take Set<TComponent>(string node, string property, params KeyFrame[] keys) where TComponent : Component =>
        With(_clip.Set<TComponent>(node, property, [.. keys.Select(key => key with { At = Part(key.At) })]));

    /// <summary>A hidden part is seen for a while; to the end, if none is given.</summary>
    public Take Show(string part, float from = 0, float until = float.MaxValue) => Switch(part, true, from, until);

    public Take Hide(string part, float from = 0, float until = float.MaxValue) => Switch(part, false, from, until);

    public Take Swap(string part, string other, float from = 0, float until = float.MaxValue) => Hide(part, from, until).Show(other, from, until);

    /// <summary>Lets joints come late, as heavy and loose things do.</summary>
    public Take Lag(float seconds, params string[] joints)
    {
        _lags.AddRange(joints.Select(joint => (joint, Part(seconds))));
        return this;
    }

    /// <summary>The blow lands on some floors of the tower, counted from 0, and the ground shakes.</summary>
    public Take Blow(float at, int lowest, int highest, float seconds = BlowSeconds) =>
        Hurt(at, lowest, highest, seconds).Show(BossJoints.Impact, at, at + seconds + 0.4f).Call(at, nameof(BossAnimator.BossJumpShakeCamera));

    /// <summary>The same without a bang.</summary>
    public Take Hurt(float at, int lowest, int highest, float seconds = BlowSeconds)
    {
        var floors = new Vector2(1, highest - lowest + BossJoints.PartOfFloor);
        var middle = (lowest + highest) / 2f * BossJoints.FloorHeight;
        _clip.Move(BossJoints.Reach, (0, 0, middle)).Scale(BossJoints.Blow, new PointFrame(0, floors.X, floors.Y));
        _clip.Set<BossProps, bool>("", nameof(BossProps.IsBeforeWeapons), (0, false), (Part(at - 0.3f), true), (Part(at + seconds + 0.4f), false));
        return Show(BossJoints.Blow, at, at + seconds);
    }

    /// <summary>Something heavy comes down on the road.</summary>
    public Take Thud(float at) => Cue(at, BossJoints.Dust).Call(at, nameof(BossAnimator.BossJumpShakeCamera));

    /// <summary>Plays an effect of his template.</summary>
    public Take Cue(float at, string effect) => Call(at, nameof(BossProps.Cue), effect);

    public Take Sound(float at, SoundType sound) => Call(at, nameof(BossProps.Sound), sound);

    /// <summary>A part comes off for good, with units a second to the right and up. No pose of the clip may name it.</summary>
    public Take Lose(float at, string part, float right, float up) => Call(at, nameof(BossProps.Lose), (part, new Vector2(right, up)));

    public Take Call(float at, string operation, object? argument = null) => With(_clip.Call(Part(at), operation, argument));

    private Take With(Clip _) => this;

    private float Part(float seconds) => seconds / _clip.Length;

    private Take Switch(string part, bool isOn, float from, float until)
    {
        _clip.Active(part, (0, !isOn), (Part(from), isOn));
        return until < _clip.Length ? With(_clip.Active(part, (Part(until), !isOn))) : this;
    }

    private Clip Finish()
    {
        foreach (var joint in _keys.SelectMany(static key => key.Pose).Select(static bend => bend.Key).Distinct())
            AddTracks(joint);
        foreach (var (joint, by) in _lags)
            _clip.Lag(joint, by);
        return _clip;
    }

    private void AddTracks(string joint)
    {
        var bends = _keys.Select(key => (key.At, Bend: key.Pose[joint], key.Easing)).ToList();
        Turn(joint, [.. bends.Select(static key => new KeyFrame(key.At, key.Bend.Turn, key.Easing))]);
        Move(joint, [.. bends.Select(static key => new PointFrame(key.At, key.Bend.X, key.Bend.Y, key.Easing))]);
        if (bends.Exists(static key => key.Bend.Squash != 0))
            Scale(joint, [.. bends.Select(static key => new PointFrame(key.At, 1 + key.Bend.Squash, 1 - key.Bend.Squash, key.Easing))]);
    }
}

/// <summary>For machines on two legs, which bend so that each foot is where the clip puts its step.</summary>
internal static class TwoLegs
{
    public const string FrontStep = "step-front";
    public const string BackStep = "step-back";

    /// <summary>Each foot stands for half of the clip, while the ground passes by, and is carried ahead in the other half.</summary>
    /// <param name="take">One round of the walk.</param>
    /// <param name="stride">How many units it carries him.</param>
    /// <param name="lift">How high a foot is raised, in pixels.</param>
    /// <param name="hips">How far each foot, the front one first, passes from its place at rest.</param>
    public static Take Stride(this Take take, float stride, float lift, (float Front, float Back) hips)
    {
        var (half, round) = (stride / Screen.Unit / 4, take.Length);
        return take
            .Move(FrontStep, (0, hips.Front - half, 0), new(round / 2, hips.Front + half, 0, Ease.Linear), (round * 0.75f, hips.Front, -lift))
            .Move(BackStep, new(0, hips.Back + half, 0, Ease.Linear), (round / 4, hips.Back, -lift), (round / 2, hips.Back - half, 0))
            .Turn(FrontStep, (0, 6), (round * 0.1f, 0), (round / 2, 0), (round * 0.7f, -14))
            .Turn(BackStep, (0, 0), (round * 0.2f, -14), (round / 2, 6), (round * 0.6f, 0));
    }

    /// <summary>He plants his feet apart before he strikes.</summary>
    public static Take Planted(this Take take, float until) => take
        .Call(0.05f, nameof(LegDefaultPoses.SetDefaultPose)).Cue(0.15f, BossJoints.Dust).Call(until, nameof(LegDefaultPoses.ResetDefaultPose));
}
