using System.Numerics;

namespace Engine;

/// <summary>Two solid colliders that touch, seen from one of them; the normal points at the other.</summary>
public readonly record struct Contact(Collider Own, Collider Other, Vector2 Normal);
