namespace Engine;

/// <summary>A point of a <see cref="Curve"/> and the slopes with which the line comes and goes, if it is not straight.</summary>
public readonly record struct CurveKey(float Time, float Value, float? InTangent = null, float? OutTangent = null);
