using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>How large the profile level's reward in one currency is.</summary>
public sealed class ProfileRewardsData
{
    public CurrencyType CurrencyType;
    public int BaseValue;
    public float Coef;
}
