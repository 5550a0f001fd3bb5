using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Enemies;

/// <summary>An attack area that lies farther ahead for one enemy than for another.</summary>
public sealed class RandomAttackAreaComponent : BaseAttackAreaComponent
{
    private Vector2 _center;

    public required float MaxRandomCenterOffset { get; init; }

    public override Bounds GetArea => At(_center);

    public override void Init() =>
        _center = Area.Center with { X = RandomExtensions.GetRandom(Area.Center.X, MaxRandomCenterOffset) };
}
