using Zorvel.Framework.Ui;

namespace Zorvel.Meta.Checkpoint;

/// <summary>Hides the battle while it jumps to a checkpoint.</summary>
public sealed class CheckpointCurtainUI : SleepingWindow
{
    /// <summary>All that is seen of it.</summary>
    public required Node Cloth { get; init; }

    public int SortingOrder => Node.Need<Canvas>().Order;

    protected override Node Sleeper => Cloth;
}
