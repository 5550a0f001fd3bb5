using System.Numerics;

namespace Engine;

/// <summary>Where a node is, how far it is turned (degrees, counter-clockwise) and how large.</summary>
public readonly record struct Place(Vector2 Position, float Rotation, Vector2 Scale);
