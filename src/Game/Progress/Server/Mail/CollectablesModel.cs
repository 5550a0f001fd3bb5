namespace Zorvel.Progress.Server;

/// <summary>Everything that a letter carries.</summary>
public sealed class CollectablesModel
{
    public CollectablesData[] CollectablesArray = [];
}
