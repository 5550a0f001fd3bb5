using Zorvel.Content.Templates.Bosses;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Motions.Bosses;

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
