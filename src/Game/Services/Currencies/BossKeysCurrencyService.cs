using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services.Audio;

namespace Zorvel.Services.Currencies;

/// <summary>The keys that open boss fights.</summary>
public sealed class BossKeysCurrencyService(
    ICurrencyProgress progress, World world, IAudioService audioService, CoinFlightHandler flightHandler)
    : BaseCurrencyService(progress, world.Events)
{
    private const int MostFlyingKeys = 30;

    public override CurrencyType CurrencyType => CurrencyType.BossKey;

    /// <summary>Shows keys that are stored already; completes when the last one has started.</summary>
    public Task SpawnKeysForShop(Vector2 position, int price)
    {
        return world.InQuickSuccession(Math.Min(price, MostFlyingKeys), index => flightHandler.SpawnCoin(
            position, CoinType.bossKey, index == 0 ? FirstLanded : null, PositionType.world, CoinBarType.bossKey));

        void FirstLanded()
        {
            DelayedVisualUpdateInvoke();
            audioService.PlaySound(UISoundType.CollectKeys);
        }
    }
}
