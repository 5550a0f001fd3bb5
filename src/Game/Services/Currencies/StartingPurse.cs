using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Services.Currencies;

/// <summary>What a new player begins with. It comes before anything else is added: a payment may outlive the save that it was made in.</summary>
public sealed class StartingPurse(ICurrencyProgress progress, IConfigService config)
{
    private const long NeverGiven = -1;

    /// <summary>Whatever the player has got already stays as it is.</summary>
    public void Fill()
    {
        Give(CurrencyType.HardCurrency, config.ProfileConfig.HardCurrencyCount);
        Give(CurrencyType.Fuel, config.FuelConfig.StartFuelAmount);
    }

    private void Give(CurrencyType currency, int amount)
    {
        if (progress.GetAmount(currency, GameMode.Classic) == NeverGiven)
            progress.SetAmount(currency, amount, GameMode.Classic);
    }
}
