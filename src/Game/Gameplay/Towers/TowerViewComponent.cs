using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Towers;

/// <summary>The pictures of the tower itself.</summary>
public sealed class TowerViewComponent : Component
{
    public required SortingGroup Wheels { get; init; }

    public required SortingGroup Chassis { get; init; }

    public required SpriteView Shadow { get; init; }

    /// <summary>Takes the tower out of the picture; its explosion takes its place.</summary>
    public void Disable()
    {
        Shadow.Node.SetActive(false);
        Wheels.Node.SetActive(false);
        Chassis.Node.SetActive(false);
    }

    protected override void OnCreate()
    {
        Wheels.Order = OrderInLayerConstants.TowerWheels;
        Chassis.Order = OrderInLayerConstants.TowerChassis;
        Shadow.Order = OrderInLayerConstants.Shadows;
    }
}
