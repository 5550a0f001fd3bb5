using System.Numerics;
using Zorvel.Gameplay.Enemies;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Battle;

/// <summary>Shows the damage that enemies take, in numbers that are used again and again.</summary>
public sealed class DamageNumbersUI : Component
{
    private const int NumbersCount = 100;
    private const float CoinSeconds = 0.35f;

    private static readonly Vector2 CoinSize = new(0.6f);

    [Inject] private readonly EnemiesDamageNumbersService _damageNumbersService = null!;
    [Inject] private readonly CoinFlightHandler _coinFlightHandler = null!;

    private readonly List<DamageNumberTemplate> _damageNumbersPool = [];

    /// <summary>Those that have not left their places yet.</summary>
    private readonly Queue<(Bounds Area, float GoneAt)> _coins = [];

    private readonly List<Bounds> _taken = [];

    public required Template NumberTemplate { get; init; }

    protected override void OnCreate()
    {
        _damageNumbersService.OnNumberEffectCalled += SpawnDamageNumber;
        _coinFlightHandler.OnFlightStarted += AddCoin;
        for (var i = 0; i < NumbersCount; i++)
        {
            var number = World.Scenes.Spawn(NumberTemplate, Node, static copy => copy.SetActive(false));
            _damageNumbersPool.Add(number.Need<DamageNumberTemplate>());
        }
    }

    protected override void OnDestroy()
    {
        _damageNumbersService.OnNumberEffectCalled -= SpawnDamageNumber;
        _coinFlightHandler.OnFlightStarted -= AddCoin;
    }

    /// <summary>Shows nothing while all numbers are in use.</summary>
    private void SpawnDamageNumber(Vector2 position, float damage, bool isCritical)
    {
        FindTakenAreas();
        _damageNumbersPool.Find(static number => !number.Node.ActiveSelf)?.Play(position, damage, isCritical, _taken);
    }

    private void AddCoin(CoinFlight flight) => _coins.Enqueue((Bounds.Around(flight.Start, CoinSize), World.Clock.Time + CoinSeconds));

    private void FindTakenAreas()
    {
        while (_coins.TryPeek(out var oldest) && oldest.GoneAt < World.Clock.Time)
            _coins.Dequeue();
        _taken.Clear();
        foreach (var (area, _) in _coins)
            _taken.Add(area);
        foreach (var number in _damageNumbersPool)
        {
            if (number.Node.ActiveSelf)
                _taken.Add(number.AreaAhead);
        }
    }
}
