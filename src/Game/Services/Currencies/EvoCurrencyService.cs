using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Services.Currencies;

/// <summary>What weapons evolve with.</summary>
public sealed class EvoCurrencyService(ICurrencyProgress progress, World world) : BaseCurrencyService(progress, world.Events)
{
    public override CurrencyType CurrencyType => CurrencyType.Evolution;
}
