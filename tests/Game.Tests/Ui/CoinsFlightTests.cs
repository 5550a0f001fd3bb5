/*
 * Lets coins fly to a counter in a world driven frame by frame, and checks their number, their
 * landing and their callbacks. The constructor binds the services, resolves the handler and puts
 * up a panel with a template for each coin type. Flying lists the coins found under that panel,
 * which serves as the count, the end of the loop and the source of the last position.
 */
using System.Numerics;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Currencies;
using Zorvel.Tests.Gameplay;
using Zorvel.Ui.Flights;

namespace Zorvel.Tests.Ui;

public sealed class CoinsFlightTests : IDisposable
{
    private readonly World _world = new();
    private readonly CoinFlightHandler _handler;
    private readonly RectNode _panel;
    private readonly Node _counter;

    public CoinsFlightTests()
    {
        var container = _world.Container;
        TestTower.BindServices(container);
        container.Resolve<ZorvelRuntimeService>().LevelIfBuilt = TestTower.Under(TestTower.Make(container));
        container.Bind<CoinFlightHandler>();
        _handler = container.Resolve<CoinFlightHandler>();
        _panel = new RectNode("Coins")
        {
            new CoinsFlightPanel { CoinsTemplates = Enum.GetValues<CoinType>().ToDictionary(type => type, type => new Template($"{type}", Coin)) },
        };
        _counter = _world.Scenes.Put(new Node("Counter").At(3, 8));
        _world.Scenes.Put(_panel, null, container.Inject);
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The callback may run once for a whole group: seven afterLevelLose coins report once, five
    /// xpCoin coins five times.
    /// </summary>
    [Theory]
    [InlineData(CoinType.classic, 1, 1)]
    [InlineData(CoinType.afterLevelLose, 7, 1)]
    [InlineData(CoinType.afterLevelWin, 10, 1)]
    [InlineData(CoinType.xpCoin, 5, 5)]
    [InlineData(CoinType.hard, 1, 1)]
    public void Coins_reach_a_counter_that_moves_and_go_back_to_their_pool(CoinType coinType, int coins, int callbacks)
    {
        var landed = 0;
        _handler.SpawnCoin(Vector2.Zero, _counter, coinType, () => landed++, PositionType.world);
        Assert.Equal(coins, Flying().Count);

        Vector2 last = default;
        // The limit of 180 frames makes a coin that never lands fail below instead of looping
        // forever.
        for (var frame = 0; frame < 180 && Flying().Count > 0; frame++)
        {
            // At 0.2 a frame, a coin aimed at the starting point would be more than 4 off after 20
            // frames.
            _counter.Position += new Vector2(0.2f, 0);
            _world.Frame();
            last = Flying() is [.., var coin] ? coin.Node.Position : last;
        }

        Assert.Equal(callbacks, landed);
        Assert.Empty(Flying());
        // The position is the last one seen in flight, not the landing itself, hence the
        // tolerance.
        Assert.InRange(Vector2.Distance(last, _counter.Position), 0, 4);
    }

    [Fact]
    public void What_was_earned_counts_also_without_a_counter_on_the_screen()
    {
        var landed = 0;
        _handler.SpawnCoin(Vector2.Zero, null, CoinType.mini, () => landed++, PositionType.world);
        // No frame was played, so the callback must have run within SpawnCoin.
        Assert.Equal(1, landed);
    }

    private static Node Coin()
    {
        var group = new CanvasGroup();
        return new RectNode { group, new FlyingCoinController { CanvasGroup = group } };
    }

    private List<FlyingCoinController> Flying() => _panel.GetAllInChildren<FlyingCoinController>();
}
