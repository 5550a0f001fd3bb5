namespace Zorvel.Gameplay.Weapons;

/// <summary>Looks whether a flying shot has met something.</summary>
public interface IDealDamageInRigidbody
{
    void DealDamage();
}
