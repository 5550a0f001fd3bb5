namespace Zorvel.Framework.Extensions;

public static class MathExtensions
{
    /// <summary>Carries a value from one range over to another. Values outside stay outside.</summary>
    public static float GetClampedValueFromZeroToOne(
        this float originalValue, float minOriginalRange, float maxOriginalRange, float minNewRange, float maxNewRange) =>
        (originalValue - minOriginalRange) * (maxNewRange - minNewRange) / (maxOriginalRange - minOriginalRange) + minNewRange;

    /// <summary>How far a value lies on the way between two others.</summary>
    public static float InverseLerpUnclamped(float a, float b, float value) => a == b ? 0 : (value - a) / (b - a);
}
