/*
 * Holds the settings that decide when the evolution pack is offered, as plain fields that stay
 * zero or empty until something fills them.
 */
namespace Zorvel.Config;

/// <summary>When the evolution pack is offered.</summary>
public sealed class EvoPackParam
{
    public float OfferValidityPeriod;
    public int AttemptsCountToActivate;
    public int AttemptsToRepeatShow;
    public int[] PredictedLevelsToActivate = [];
    public float ShowNextDelay;
    public float AdditionalDelayAfterPurchase;
    public float TimingForBackStep;
    public int CountForBackStep;
    public float EnergyValueToActivate;
    public int StartAtLevel;
}
