using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>How far the player has come in the stages of the classic mode.</summary>
public sealed class GeneralProgressData
{
    public int passedLogicalStagesPersistent;
    public int maxReachedLogicalStage;
    public bool isBossReached;

    /// <summary>A level is won, and those who wait for the end of its screens have not heard of it yet.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)] public bool isWinUntold;
}

/// <summary>The stage from which the level can be taken up again.</summary>
public sealed class CheckpointData
{
    public int LastStageIndex;
}
