using Zorvel.Meta.Fuel;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;

namespace Zorvel.Offers.Fuel;

/// <summary>Shows the kit to a player who comes home with an empty tank; where starts are free, only once a level until he has fuel again.</summary>
public sealed class EmptyTankPopup(
    IFuelOfferService offer, FuelService fuelService, FuelCurrencyService fuel, IShopProgress shopProgress, GeneralProgressService generalProgress)
    : IPreLevelPopup, IInitializable, IDisposable
{
    private const int NoLevel = -1;

    public PopupStep Step => PopupStep.Fuel;

    public void Initialize() => fuel.OnAfterAdd += OnFuelAdded;

    public void Dispose() => fuel.OnAfterAdd -= OnFuelAdded;

    public Task TryShow()
    {
        offer.TryActivateTimer();
        var isDue = fuel.Amount == 0 && (!fuelService.IsFreeStart || ChangeLastShowLevel(generalProgress.LevelShowNumber));
        return isDue ? offer.ShowOffersKitPanel(needPause: false, isForced: true) : Task.CompletedTask;
    }

    private void OnFuelAdded(long amount) => ChangeLastShowLevel(NoLevel);

    /// <returns>Whether it was another one.</returns>
    private bool ChangeLastShowLevel(int level)
    {
        var data = shopProgress.Model.FuelOfferData;
        if (data.lastOfferShowLevel == level)
            return false;
        data.lastOfferShowLevel = level;
        shopProgress.SaveData(true);
        return true;
    }
}
