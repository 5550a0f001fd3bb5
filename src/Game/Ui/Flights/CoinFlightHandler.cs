using System.Numerics;

namespace Zorvel.Ui.Flights;

/// <summary>Takes orders for flying coins, asks the counters where they are, and hands the flights to the panel that shows them.</summary>
public sealed class CoinFlightHandler(World world)
{
    public event Action<CoinFlight>? OnFlightStarted;

    /// <summary>Counters answer with the node that coins are to reach.</summary>
    public event Action<Action<Node>>? GeneralCoinsBarPosRequested;

    /// <inheritdoc cref="GeneralCoinsBarPosRequested"/>
    public event Action<Action<Node>>? InLevelCoinsBarPosRequested;

    /// <inheritdoc cref="GeneralCoinsBarPosRequested"/>
    public event Action<Action<Node>>? XpCurrencyBarPosRequested;

    /// <inheritdoc cref="GeneralCoinsBarPosRequested"/>
    public event Action<Action<Node>>? BossKeyCurrencyBarPosRequested;

    /// <inheritdoc cref="GeneralCoinsBarPosRequested"/>
    public event Action<Action<Node>>? EnergyBarPosRequested;

    /// <summary>Only the counter of the page answers.</summary>
    public event Action<Action<Node>, PageId>? HardCurrencyBarPosRequested;

    /// <inheritdoc cref="HardCurrencyBarPosRequested"/>
    public event Action<Action<Node>, PageId>? AdsTicketsBarRequested;

    public void SpawnCoin(
        Vector2 spawnPos, CoinType coinType, Action? finCallback, PositionType positionType, CoinBarType coinBarType,
        PageId pageId = PageId.None) =>
        SpawnCoin(spawnPos, Find(coinBarType, pageId), coinType, finCallback, positionType);

    public void SpawnCoin(
        Vector2 spawnPos, Node? target, CoinType coinType, Action? finCallback, PositionType positionType)
    {
        var start = positionType != PositionType.world && world.Cameras.Main is { } camera
            ? camera.ScreenToWorld(spawnPos)
            : spawnPos;
        OnFlightStarted?.Invoke(new(start, positionType, target, coinType, finCallback));
    }

    /// <summary>Lets a counter jump, if it is on the screen.</summary>
    public void Pump(CoinBarType coinBarType, IconPumpData data)
    {
        if (Find(coinBarType, PageId.None) is { } icon)
            UIIconPump.Pump(icon, data);
    }

    private Node? Find(CoinBarType coinBarType, PageId pageId)
    {
        Node? found = null;
        switch (coinBarType)
        {
            case CoinBarType.general: GeneralCoinsBarPosRequested?.Invoke(Answer); break;
            case CoinBarType.inLevel: InLevelCoinsBarPosRequested?.Invoke(Answer); break;
            case CoinBarType.hardCurrency: HardCurrencyBarPosRequested?.Invoke(Answer, pageId); break;
            case CoinBarType.xpCurrency: XpCurrencyBarPosRequested?.Invoke(Answer); break;
            case CoinBarType.bossKey: BossKeyCurrencyBarPosRequested?.Invoke(Answer); break;
            case CoinBarType.energy: EnergyBarPosRequested?.Invoke(Answer); break;
            case CoinBarType.adsTickets: AdsTicketsBarRequested?.Invoke(Answer, pageId); break;
            default: throw new ArgumentOutOfRangeException(nameof(coinBarType), coinBarType, null);
        }
        return found;

        void Answer(Node target) => found = target;
    }
}
