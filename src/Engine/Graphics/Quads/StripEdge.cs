using System.Numerics;

namespace Engine;

/// <summary>A cut across a ribbon: its two ends in the world, the part of the sprite's length that lies there, and its colour.</summary>
public readonly record struct StripEdge(Vector2 Top, Vector2 Bottom, float Along, Color Color);
