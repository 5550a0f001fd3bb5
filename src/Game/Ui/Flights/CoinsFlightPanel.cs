using System.Numerics;
using Zorvel.Framework.Pools;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Flights;

/// <summary>Shows everything that flies to a counter.</summary>
public sealed class CoinsFlightPanel : BaseWindow
{
    private const int WarmCoins = 10;
    private const int ScatteredCoins = 7;
    private const int WonCoins = 10;
    private const int ExperienceStars = 5;

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly CoinFlightHandler _coinFlightHandler = null!;
    [Inject] private readonly IZorvelRuntimeService _zorvelRuntimeService = null!;

    private readonly Dictionary<CoinType, SceneObjectPool<FlyingCoinController>> _coins = [];

    /// <summary>What the next coin of a won level scatters around.</summary>
    public Node? HolderTransform { get; set; }

    /// <summary>What flies, by kind.</summary>
    public required IReadOnlyDictionary<CoinType, Template> CoinsTemplates { get; init; }

    /// <summary>Shine behind scattered coins while they wait.</summary>
    public Node? Back { get; init; }

    /// <inheritdoc cref="Back"/>
    public Node? BackEnergy { get; init; }

    /// <inheritdoc cref="Back"/>
    public Node? StoreBack { get; init; }

    protected override void OnAwake()
    {
        base.OnAwake();
        _coinFlightHandler.OnFlightStarted += StartFlying;
        foreach (var (coinType, template) in CoinsTemplates)
        {
            var pool = new SceneObjectPool<FlyingCoinController>(template, WarmCoins, _container, Node);
            pool.WarmUp();
            _coins.Add(coinType, pool);
        }
    }

    protected override void OnDestroy()
    {
        _coinFlightHandler.OnFlightStarted -= StartFlying;
        foreach (var pool in _coins.Values)
            pool.DisposePool();
    }

    private FlyingCoinController GetCoin(CoinType coinType, Vector2 position)
    {
        var coin = _coins[coinType].Get(position, Node);
        coin.Node.Rotation = 0;
        coin.Node.LocalScale = Vector2.One;
        return coin;
    }

    private void StartFlying(CoinFlight flight)
    {
        var start = flight.PositionType == PositionType.localInHolder ? Node.Position : flight.Start;
        switch (flight.CoinType)
        {
            case CoinType.afterLevelLose or CoinType.energyAfterCheckpoint or CoinType.tickets:
                Scatter(start, flight);
                break;
            case CoinType.hard:
                GetCoin(flight.CoinType, start).StartFlightWithoutJump(start, flight.Target, flight.Landed);
                break;
            case CoinType.afterLevelWin:
                Burst(start, flight, WonCoins, onlyFirstCounts: true);
                break;
            case CoinType.xpCoin:
                Burst(start, flight, ExperienceStars, onlyFirstCounts: false);
                break;
            case CoinType.hardShop or CoinType.bossKey:
                GetCoin(flight.CoinType, start).StartFlightInStore(start, flight.Target, StoreBack, World.Cameras.Main!, flight.Landed);
                break;
            default:
                GetCoin(flight.CoinType, start).StartFlight(start, flight.Target, flight.Landed);
                break;
        }
    }

    private void Scatter(Vector2 start, CoinFlight flight)
    {
        var back = flight.CoinType == CoinType.energyAfterCheckpoint ? BackEnergy : Back;
        for (var i = 0; i < ScatteredCoins; i++)
        {
            GetCoin(flight.CoinType, start).StartLoseFlightRandomly(
                start, 1.4f, flight.Target, Node, i == 0 ? flight.Landed : null, back, durationFactor: 1);
        }
    }

    private void Burst(Vector2 start, CoinFlight flight, int count, bool onlyFirstCounts)
    {
        for (var i = 0; i < count; i++)
        {
            var coin = GetCoin(flight.CoinType, start);
            coin.Node.LocalScale = new Vector2(0.4f);
            coin.StartWinFlightRandomly(
                start, 1.2f, 0.8f, flight.Target, TakeHolder(), i == 0 || !onlyFirstCounts ? flight.Landed : null, durationFactor: 0.5f);
        }
    }

    /// <summary>The tower itself, or on it what was named, else its top block.</summary>
    private Node TakeHolder()
    {
        var tower = _zorvelRuntimeService.Level.Tower;
        var holder = tower.Blocks.List.Count == 0 ? tower.Node : HolderTransform ?? tower.Blocks.List[^1].Node;
        HolderTransform = null;
        return holder;
    }
}
