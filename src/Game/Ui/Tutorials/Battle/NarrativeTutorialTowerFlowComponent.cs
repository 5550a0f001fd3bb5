namespace Zorvel.Ui.Tutorials;

/// <summary>Lets an enemy tower show what it is for: somebody comes out of it.</summary>
public sealed class NarrativeTutorialTowerFlowComponent : Component
{
    public required Node SpawnPoint { get; init; }

    /// <summary>Here he is to be seen whole.</summary>
    public required Node ExitPoint { get; init; }
}
