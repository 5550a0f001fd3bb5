using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Lets each enemy of a kind stop at another distance.</summary>
public sealed class DistColliderRandomizer : Component
{
    public required Node ColliderTrans { get; init; }

    public required float RandomizeValue { get; init; }

    protected override void OnStart() => ColliderTrans.LocalPosition =
        new Vector2(RandomExtensions.GetRandom(-RandomizeValue, RandomizeValue), ColliderTrans.LocalPosition.Y);
}
