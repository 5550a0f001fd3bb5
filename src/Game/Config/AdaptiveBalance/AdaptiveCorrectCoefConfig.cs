namespace Zorvel.Config;

/// <summary>How the player's doings correct the adaptive difficulty.</summary>
public sealed class AdaptiveCorrectCoefConfig
{
    public List<AdaptiveCorrectCoefData> AdaptiveCorrectCoefData = [];
}
