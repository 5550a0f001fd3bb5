using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Services.Currencies;

/// <summary>What weapon levels cost beside details.</summary>
public sealed class GearsCurrencyService(ICurrencyProgress progress, World world) : BaseCurrencyService(progress, world.Events)
{
    public override CurrencyType CurrencyType => CurrencyType.Gears;
}
