namespace Engine;

/// <summary>A point of a <see cref="Curve"/> with its steepness before and after.</summary>
public readonly record struct CurveKey(float Time, float Value, float In = 0, float Out = 0);
