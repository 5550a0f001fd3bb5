using System.Numerics;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Keeps the place from which a weapon throws turned to the road: low blocks throw far and flat, high ones into the crowd below.</summary>
public sealed class ThrowAim : Component, IUpdate
{
    private const float Farthest = 9.5f;
    private const float Nearest = 2.5f;

    public void Update()
    {
        var height = Node.Position.Y - WorldConstants.TopRoadYForBlow;
        Node.Rotation = Angles.Of(new Vector2(Math.Max(Farthest - height, Nearest), -Math.Max(height, 0)));
    }
}
