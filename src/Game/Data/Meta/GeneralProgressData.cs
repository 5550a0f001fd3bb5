namespace Zorvel.Data;

/// <summary>How far the player has come in the stages of the classic mode.</summary>
public sealed class GeneralProgressData
{
    public int passedLogicalStagesPersistent;
    public int maxReachedLogicalStage;
    public bool isBossReached;
}
