namespace Zorvel.Config;

/// <summary>How much, and for how many levels, a purchase of one price changes the difficulty.</summary>
public sealed class AdaptiveBalancePurchaseCoefData
{
    public float Cost;
    public float Coef;
    public float LevelsCount;
}
