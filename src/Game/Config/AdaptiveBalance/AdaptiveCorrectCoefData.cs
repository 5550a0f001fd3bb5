namespace Zorvel.Config;

/// <summary>How one of the player's doings corrects the difficulty.</summary>
public sealed class AdaptiveCorrectCoefData
{
    public CorrectPlaceType CorrectPlaceType;
    public float CoefValue;
    public float Divider;
}
