using Zorvel.Config;

namespace Zorvel.Meta;

public sealed class SoftCurrencyMultiplyService(IConfigService config) : ISoftCurrencyMultiplyService
{
    /// <summary>A stage without a multiplier keeps that of the stage before.</summary>
    public float GetMultiplier(int stageNumber) =>
        stageNumber < 0 ? 1
        : config.SoftCurrencyMultiplyConfig.StageRewards.TryGetValue(stageNumber, out var multiplier) ? multiplier
        : GetMultiplier(stageNumber - 1);
}
