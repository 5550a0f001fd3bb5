namespace Zorvel.Config;

/// <summary>How purchases change the adaptive difficulty.</summary>
public sealed class AdaptiveBalancePurchaseCoefConfig
{
    public List<AdaptiveBalancePurchaseCoefData> AdaptiveBalancePurchaseCoefData = [];
}
