namespace Zorvel.Framework.Extensions;

public static class MathExtensions
{
    /// <summary>Carries a value from one range over to another. Values outside stay outside.</summary>
    public static float GetClampedValueFromZeroToOne(
        this float originalValue, float minOriginalRange, float maxOriginalRange, float minNewRange, float maxNewRange) =>
        (originalValue - minOriginalRange) * (maxNewRange - minNewRange) / (maxOriginalRange - minOriginalRange) + minNewRange;
}
