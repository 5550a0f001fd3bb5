namespace Zorvel.Data;

/// <summary>Where bosses fight: in a mode of their own or at the end of each level.</summary>
public enum BossModeType
{
    Classic = 0,
    InLevel = 1,
}
