using Zorvel.Config;

namespace Zorvel.Services.Currencies;

/// <summary>By how much the coins of a stage are multiplied.</summary>
public sealed class SoftCurrencyMultiplyService(IConfigService config)
{
    /// <summary>A stage without a multiplier keeps that of the stage before.</summary>
    /// <param name="stageNumber">Counted from 0.</param>
    public float GetMultiplier(int stageNumber) =>
        stageNumber < 0 ? 1
        : config.SoftCurrencyMultiplyConfig.StageRewards.TryGetValue(stageNumber, out var multiplier) ? multiplier
        : GetMultiplier(stageNumber - 1);
}
