using Zorvel.Config;

namespace Zorvel.Meta;

public sealed class SoftCurrencyMultiplyService(IConfigService config) : ISoftCurrencyMultiplyService
{
    public float GetMultiplier(int stageNumber) =>
        config.SoftCurrencyMultiplyConfig.StageRewards.GetValueOrDefault(stageNumber, 1);
}
