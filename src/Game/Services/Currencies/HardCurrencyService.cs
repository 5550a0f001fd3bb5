using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services.Analytics;
using Zorvel.Services.Audio;

namespace Zorvel.Services.Currencies;

/// <summary>The gems.</summary>
public sealed class HardCurrencyService(
    CoinFlightHandler flightHandler,
    ICurrencyProgress progress,
    World world,
    IAudioService audioService,
    ModeAnalytics analytics) : BaseCurrencyService(progress, world.Events)
{
    private const float FlyingShare = 0.3f;
    private const int MostShopGems = 60;

    /// <summary>Whether gems are on their way to the counter.</summary>
    public event Action<bool>? OnTargetCounterStateChanged;

    public override CurrencyType CurrencyType => CurrencyType.HardCurrency;

    /// <summary>Shows gems that are stored already.</summary>
    public void SpawnGemForQuest(Vector2 pos, int price)
    {
        OnTargetCounterStateChanged?.Invoke(true);
        Fly(CoinType.hard, pos, price, PageId.Battle, Landed).Forget();

        void Landed()
        {
            OnTargetCounterStateChanged?.Invoke(false);
            analytics.Running?.HardIncome(price, Amount, HardCurrencyIncomePlaces.DailyQuestReward);
        }
    }

    /// <summary>Shows gems that are stored already; completes when the last one has started.</summary>
    public Task SpawnGemForShop(Vector2 pos, int price) =>
        Fly(CoinType.hardShop, pos, Math.Min(price, MostShopGems), PageId.Shop);

    private Task Fly(CoinType coinType, Vector2 pos, int price, PageId pageId, Action? landed = null)
    {
        return world.InQuickSuccession((int)MathF.Ceiling(price * FlyingShare), index => flightHandler.SpawnCoin(
            pos, coinType, index == 0 ? FirstLanded : null, PositionType.world, CoinBarType.hardCurrency, pageId));

        void FirstLanded()
        {
            audioService.PlaySound(UISoundType.CollectGems);
            DelayedVisualUpdateInvoke();
            landed?.Invoke();
        }
    }
}
