namespace Zorvel.Content.Motions.Enemies;

/// <summary>For motions that are worked out moment by moment.</summary>
internal static class Cycles
{
    /// <summary>From 0 up to 1, down to −1 and back in one cycle.</summary>
    public static float Wave(float cycles) => MathF.Sin(cycles * MathF.Tau);

    /// <summary>From 0 up to 1 and back, as a ball flies; 0 before and after.</summary>
    public static float Arc(float part) => MathF.Max(0, 4 * part * (1 - part));

    /// <summary>How far a moment is between two others, from 0 to 1.</summary>
    public static float Within(float at, float from, float to) => Math.Clamp((at - from) / (to - from), 0, 1);

    /// <summary>The pose at a moment between keys.</summary>
    public static Pose Between(float at, params (float At, Pose Pose)[] keys)
    {
        var next = Math.Max(1, Array.FindIndex(keys, key => key.At >= at) is >= 0 and var found ? found : keys.Length - 1);
        var part = Ease.InOutSine(Within(at, keys[next - 1].At, keys[next].At));
        return keys[next - 1].Pose * (1 - part) + keys[next].Pose * part;
    }

    /// <summary>Gives a clip keys at even times.</summary>
    public static Clip Traced(this Clip clip, int keys, Func<float, Pose> poseAt)
    {
        for (var key = 0; key < (clip.IsLoop ? keys : keys + 1); key++)
            clip.Pose((float)key / keys, poseAt((float)key / keys));
        return clip;
    }
}
