using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Services.Currencies;

/// <summary>What equipment slots are raised with.</summary>
public sealed class DustCurrencyService(ICurrencyProgress progress, World world) : BaseCurrencyService(progress, world.Events)
{
    public override CurrencyType CurrencyType => CurrencyType.Dust;
}
