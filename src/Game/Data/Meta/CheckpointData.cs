namespace Zorvel.Data;

/// <summary>The stage from which the level can be taken up again.</summary>
public sealed class CheckpointData
{
    public int LastStageIndex;
}
