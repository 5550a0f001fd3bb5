using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services.Analytics;
using Zorvel.Services.Audio;

namespace Zorvel.Services.Currencies;

/// <summary>The coins of one mode, which buy the tower.</summary>
public sealed class GeneralCoinsService(
    GameMode gameMode,
    ICurrencyProgress progress,
    World world,
    IAudioService audioService,
    CoinFlightHandler flightHandler,
    AnalyticsService analytics) : BaseCurrencyService(progress, world.Events)
{
    private static readonly IconPumpData Jump = new(0.07f, 0.07f, 1.3f);

    /// <summary>Raised with the coins that a watched video pays.</summary>
    public event Action<int>? OnCoinsAdded;

    public override CurrencyType CurrencyType => CurrencyType.Coins;

    public override GameMode GameMode => gameMode;

    public void InvokeOnCoinsAdded(int amount) => OnCoinsAdded?.Invoke(amount);

    /// <summary>Shows coins that are stored already.</summary>
    public void SpawnCoinForWeaponSell(Vector2 pos, int cost)
    {
        analytics.SoftIncome(cost, Amount, SoftCurrencyIncomePlaces.SellBlock);
        flightHandler.SpawnCoin(pos, CoinType.classic, Landed, PositionType.world, CoinBarType.general);

        void Landed()
        {
            audioService.PlaySound(UISoundType.CollectCoinsOneshot);
            DelayedVisualUpdateInvoke();
            flightHandler.Pump(CoinBarType.general, Jump);
        }
    }

    /// <inheritdoc cref="SpawnCoinForWeaponSell"/>
    public void SpawnCoinAfterLevel(Vector2 pos, int cost, Action? coinsAdded, PositionType positionType)
    {
        flightHandler.SpawnCoin(pos, CoinType.afterLevelLose, Landed, positionType, CoinBarType.general);

        void Landed()
        {
            analytics.SoftIncome(cost, Amount, SoftCurrencyIncomePlaces.LevelReward);
            audioService.PlaySound(UISoundType.CollectCoinsStuck);
            DelayedVisualUpdateInvoke();
            flightHandler.Pump(CoinBarType.general, Jump);
            coinsAdded?.Invoke();
        }
    }

    /// <summary>Shows from where coins came that the counter has already.</summary>
    public void SpawnCoinAfterVideo(Vector2 pos) =>
        flightHandler.SpawnCoin(pos, CoinType.afterLevelLose, () => flightHandler.Pump(CoinBarType.general, Jump), PositionType.world, CoinBarType.general);

    public void SpawnCoinOnWonLevel(Vector2 pos, Action? callback = null)
    {
        flightHandler.SpawnCoin(pos, CoinType.afterLevelWin, Landed, PositionType.world, CoinBarType.inLevel);

        void Landed()
        {
            callback?.Invoke();
            audioService.PlaySound(UISoundType.CollectCoinsStuck);
            flightHandler.Pump(CoinBarType.inLevel, Jump);
        }
    }
}
