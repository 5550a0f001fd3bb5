using Zorvel.Config;

namespace Zorvel.Services.Currencies;

/// <summary>What coins are worth in dust.</summary>
public sealed class ConversionService(IConfigService config)
{
    /// <summary>At least one.</summary>
    public int ConvertSoftToDust(float softAmount) =>
        Math.Max((int)MathF.Round(softAmount / config.SoftCurrencyOtherConfig.SoftPerDust), 1);
}
