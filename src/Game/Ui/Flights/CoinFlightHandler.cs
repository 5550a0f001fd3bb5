using System.Numerics;

namespace Zorvel.Ui.Flights;

/// <summary>Takes orders for flying coins, finds the counters that they are to reach, and hands the flights to the panel that shows them.</summary>
public sealed class CoinFlightHandler(World world)
{
    public event Action<CoinFlight>? OnFlightStarted;

    /// <summary>The counters there are.</summary>
    public List<FlightTarget> Targets { get; } = [];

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

    /// <summary>Rather one on the screen that is shown.</summary>
    private Node? Find(CoinBarType bar, PageId page) =>
        Targets.Where(target => target.Bar == bar && target.Page == page).MaxBy(static target => target.IsScreenShown)?.Node;
}
