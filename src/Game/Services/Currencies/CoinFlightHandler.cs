using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Ui;

namespace Zorvel.Services.Currencies;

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

    /// <summary>Without a counter on the screen there is nothing to see, but what was earned counts at once.</summary>
    public void SpawnCoin(
        Vector2 spawnPos, Node? target, CoinType coinType, Action? finCallback, PositionType positionType)
    {
        if (target == null)
        {
            finCallback?.Invoke();
            return;
        }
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

/// <summary>One order to let something fly to a counter.</summary>
/// <param name="Landed">To be called when the first coin arrives.</param>
public sealed record CoinFlight(Vector2 Start, PositionType PositionType, Node Target, CoinType CoinType, Action? Landed);

/// <summary>What flies to a counter, and how.</summary>
public enum CoinType
{
    classic = 0,
    mini = 1,
    afterLevelLose = 2,
    hard = 3,
    afterLevelWin = 4,
    xpCoin = 5,
    hardShop = 6,
    bossKey = 7,
    energyAfterCheckpoint = 8,
    tickets = 9,
}

/// <summary>The counter that something flies to.</summary>
public enum CoinBarType
{
    general = 0,
    inLevel = 1,
    hardCurrency = 2,
    xpCurrency = 3,
    bossKey = 4,
    energy = 5,
    adsTickets = 6,
}

/// <summary>How the start of a flight is given.</summary>
public enum PositionType
{
    world = 0,
    screen = 1,

    /// <summary>Where the flight panel itself stands.</summary>
    localInHolder = 2,
}

/// <summary>The icon of a counter, to which coins and the like fly.</summary>
public sealed class FlightTarget : Component
{
    [Inject] private readonly CoinFlightHandler _flights = null!;

    public required CoinBarType Bar { get; init; }

    /// <summary>Tells counters apart that several pages have.</summary>
    public PageId Page { get; init; } = PageId.None;

    /// <summary>The battle page has a counter at home and one in the battle.</summary>
    public bool IsScreenShown => Node.GetAllInParents<BaseWindow>().LastOrDefault() is not { IsShown: false };

    protected override void OnCreate() => _flights.Targets.Add(this);

    protected override void OnDestroy() => _flights.Targets.Remove(this);
}

public static class FlightExtensions
{
    private const float Gap = 0.02f;

    /// <summary>Starts things one after the other, a moment apart.</summary>
    public static async Task InQuickSuccession(this World world, int count, Action<int> start)
    {
        for (var i = 0; i < count; i++)
        {
            start(i);
            await world.Waits.Seconds(Gap);
        }
    }
}

/// <summary>Lets an icon jump for a moment. Jumps in quick succession go on from where the last one was.</summary>
public static class UIIconPump
{
    public static void Pump(Node icon, IconPumpData data)
    {
        icon.KillTweens();
        var left = (data.PumpStrength - icon.LocalScale.X) / (data.PumpStrength - 1);
        icon.World.Tweens.Sequence()
            .Append(icon.TweenScale(data.PumpStrength, data.InPumpDuration * Math.Max(left, 0)).Ease(Ease.OutSine))
            .Append(icon.TweenScale(1, data.OutPumpDuration).Ease(Ease.InOutSine))
            .Of(icon);
    }
}

/// <summary>How an icon jumps when something arrives at it.</summary>
/// <param name="PumpStrength">The size at the top of the jump.</param>
public readonly record struct IconPumpData(float InPumpDuration, float OutPumpDuration, float PumpStrength);
