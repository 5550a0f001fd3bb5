namespace Zorvel.Config;

/// <summary>How the player's doings correct the adaptive difficulty.</summary>
public sealed class AdaptiveCorrectCoefConfig
{
    public List<AdaptiveCorrectCoefData> AdaptiveCorrectCoefData = [];

    /// <summary>What doing something so many times adds to the coefficient.</summary>
    public float For(CorrectPlaceType place, int count) =>
        AdaptiveCorrectCoefData.Find(row => row.CorrectPlaceType == place) is { } row
            ? row.CoefValue * MathF.Round(count / row.Divider)
            : 0;
}
