using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Looks whether a flying shot has met something.</summary>
public interface IDealDamageInRigidbody
{
    void DealDamage();
}

/// <summary>A bullet ends at the first enemy or piece of ground that it meets.</summary>
public sealed class DealDamageInRigidbodyForBullet(
    Body rigidbody, WeaponLayersType layersType, Action<Healthable> weaponDealDamage, Action onContactGround)
    : IDealDamageInRigidbody
{
    /// <summary>A shot that flies nearly along the upper road passes it.</summary>
    private const float SteepestPassOfUpperRoad = 30;

    private readonly ContactFilter _weaponContactFilter = WeaponContactFilter.For(layersType);
    private readonly List<Collider> _contactResults = [];

    public void DealDamage()
    {
        rigidbody.Overlap(_weaponContactFilter, _contactResults);
        foreach (var collider in _contactResults)
        {
            if (GameplayTools.GetHealthableByCollider(collider) is { } enemy)
            {
                weaponDealDamage(enemy);
                return;
            }
            if (IsGround(collider))
            {
                onContactGround();
                return;
            }
        }
    }

    private bool IsGround(Collider collider) => collider.Node.Tag switch
    {
        PlayerTags.BottomRoad or PlayerTags.MiddleRoad => true,
        PlayerTags.UpperRoad =>
            MathF.Abs(Angles.Between(collider.Node.Rotation, rigidbody.Node.Rotation)) > SteepestPassOfUpperRoad,
        _ => false,
    };
}
