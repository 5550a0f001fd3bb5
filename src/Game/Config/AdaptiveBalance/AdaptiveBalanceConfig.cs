/*
 * Gathers the five groups of settings in one object, each starting as a fresh object, so a reader
 * finds default values rather than null.
 */
namespace Zorvel.Config;

/// <summary>All settings of the adaptive difficulty.</summary>
public sealed class AdaptiveBalanceConfig
{
    public BuildAdaptiveAtkConfig BuildAdaptiveAtkConfig = new();
    public StagesAdaptiveAtkConfig StagesAdaptiveAtkConfig = new();
    public AdaptiveCorrectCoefConfig AdaptiveCorrectCoefConfig = new();
    public AdaptiveBalanceParamConfig AdaptiveBalanceParamConfig = new();
    public AdaptiveBalancePurchaseCoefConfig AdaptiveBalancePurchaseCoefConfig = new();
}
