using System.Numerics;

namespace Zorvel.Gameplay.Weapons;

/// <summary>What a flight is laid out from.</summary>
/// <param name="WeaponTransform">The launcher's mouth, which looks to its right.</param>
public sealed record RocketTrajectoryBuilderData(RocketBullet RocketBullet, Func<Vector2> Target, Node TowerTransform, Node WeaponTransform);
