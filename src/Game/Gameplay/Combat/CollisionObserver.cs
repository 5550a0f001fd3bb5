namespace Zorvel.Gameplay.Combat;

/// <summary>Passes on every contact of its body, as long as it lasts.</summary>
public sealed class CollisionObserver : Component, IContactListener
{
    public event Action<Contact>? OnCollision;

    public void OnContact(Contact contact) => OnCollision?.Invoke(contact);
}
