namespace Engine;

/// <summary>Widths along the four sides of a rectangle.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom);
