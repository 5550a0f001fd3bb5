namespace Zorvel.Progress.Server;

/// <summary>A number of one thing that a letter carries.</summary>
public sealed class CollectablesData
{
    public CollectableType Type;
    public long Count;
}
