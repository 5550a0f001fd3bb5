using System.Numerics;

namespace Engine;

/// <summary>Two solid colliders that touch, seen from one of them; the normal points at the other.</summary>
public readonly record struct Contact(Collider Own, Collider Other, Vector2 Normal);

/// <summary>Hears of every solid contact of the colliders on its node, or of the body on its node.</summary>
public interface IContactListener
{
    /// <summary>Called after each physics step in which the two touch, from the first on.</summary>
    void OnContact(Contact contact);
}
