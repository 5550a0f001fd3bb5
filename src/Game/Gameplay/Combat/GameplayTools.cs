using System.Numerics;

namespace Zorvel.Gameplay.Combat;

/// <summary>Who is hit and who is nearest, and how weapons turn towards them.</summary>
public static class GameplayTools
{
    /// <summary>The enemy that is hit through this very collider.</summary>
    public static Healthable? GetEnemyHealthableByCollider(Collider hitCollider) =>
        hitCollider.Node.Tag == PlayerTags.Enemy ? GetHealthableByCollider(hitCollider) : null;

    /// <summary>Who is hit through this very collider: a thing may have others, which don't count.</summary>
    public static Healthable? GetHealthableByCollider(Collider hitCollider) =>
        hitCollider.Node.GetInParents<Healthable>() is { } found && found.DamageColliderComponent.DamageCollider == hitCollider
            ? found
            : null;

    /// <summary>The first of the nearest, with its distance; every target offers a random point of itself.</summary>
    public static T? GetNearestTarget<T>(Node hero, IReadOnlyList<T> targetsList, out float distance) where T : Healthable
    {
        T? nearest = null;
        distance = float.MaxValue;
        for (var i = 0; i < targetsList.Count; i++)
        {
            var target = targetsList[i];
            var way = Vector2.Distance(hero.Position, target.DamageColliderComponent.GetRandomDamagePoint());
            if (way >= distance)
                continue;
            distance = way;
            nearest = target;
        }
        return nearest;
    }

    /// <summary>How far a weapon looks past its target, from 0 to 180 degrees.</summary>
    public static float CalculateAngleBetweenWeaponAndTarget(Node currentTarget, Node ownTransform)
    {
        var way = currentTarget.Position - ownTransform.Position;
        return way == Vector2.Zero ? 0 : MathF.Abs(Angles.Between(ownTransform.Rotation, Angles.Of(way)));
    }

    /// <summary>Turns towards a point, within bounds; a part of the way if <paramref name="smooth"/> is not 0.</summary>
    public static void RotateTowards(Node rotateTransform, Vector2 target, float smooth, float minAngle, float maxAngle)
    {
        var aim = Math.Clamp(AimAngle(rotateTransform, target), minAngle, maxAngle);
        rotateTransform.Rotation = smooth == 0 ? aim : Angles.Blend(rotateTransform.Rotation, aim, smooth);
    }

    /// <summary>Turns towards a point by at most so many degrees.</summary>
    public static void RotateTowardsNoLerp(Node rotateTransform, Vector2 target, float maxAngle) =>
        rotateTransform.Rotation =
            Angles.TurnTowards(rotateTransform.Rotation, AimAngle(rotateTransform, target), maxAngle);

    public static void RotateTowardsNoLerp(Node rotateTransform, Node target, float maxAngle) =>
        RotateTowardsNoLerp(rotateTransform, target.Position, maxAngle);

    private static float AimAngle(Node from, Vector2 target) => Angles.Of(target - from.Position);
}
