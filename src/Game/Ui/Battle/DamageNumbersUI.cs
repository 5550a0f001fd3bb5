using System.Numerics;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Enemies;
using Zorvel.Ui.Flights;

namespace Zorvel.Ui.Battle;

/// <summary>Shows the damage that enemies take, in numbers that are used again and again.</summary>
public sealed class DamageNumbersUI : Component
{
    private const int NumbersCount = 100;

    private const float CoinSeconds = 0.35f;

    [Inject] private readonly EnemiesDamageNumbersService _damageNumbersService = null!;
    [Inject] private readonly CoinFlightHandler _coinFlightHandler = null!;

    private readonly List<DamageNumberTemplate> _damageNumbersPool = [];
    private readonly List<(Vector2 Place, double GoneAt)> _coins = [];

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
        _coins.RemoveAll(coin => coin.GoneAt < World.Clock.Time);
        _damageNumbersPool.Find(static number => !number.Node.ActiveSelf)?.Play(position, damage, isCritical, CoveredBy);
    }

    private void AddCoin(CoinFlight flight) => _coins.Add((flight.Start, World.Clock.Time + CoinSeconds));

    /// <summary>How much of a new number will lie on those that fly and on fresh coins, or they on it.</summary>
    private float CoveredBy(DamageNumberTemplate number)
    {
        var covered = 0f;
        foreach (var other in _damageNumbersPool)
        {
            if (other != number && other.Node.ActiveSelf)
                covered += number.Covered(other);
        }
        foreach (var (place, _) in _coins)
            covered += number.Covered(place);
        return covered;
    }
}

/// <summary>A number that jumps out of a hurt enemy and fades. Critical ones are larger and fly farther.</summary>
public sealed class DamageNumberTemplate : Component, IUpdate
{
    private const float CriticalScale = 1.25f;
    private const float CriticalFactor = 1.5f;
    private const float HalfWidth = 0.6f;
    private const float PopSeconds = 0.14f;

    /// <summary>How many ways are tried until one is free.</summary>
    private const int Ways = 12;

    /// <summary>No two of so many steps through a range come close to each other.</summary>
    private const float Step = 0.618f;

    private const float DigitWidth = 0.3f;
    private const float LineHeight = 0.42f;

    private static readonly Vector2 CoinSize = new(0.6f);

    /// <summary>When two numbers are compared, in seconds from now.</summary>
    private static readonly float[] Moments = [0.06f, 0.16f, 0.28f];

    private static readonly (float From, float To) JumpPower = (0.3f, 1);
    private static readonly (float From, float To) Duration = (0.4f, 0.6f);
    private static readonly (float From, float To) Sideways = (-0.3f, 1);

    private Vector2 _start;
    private Vector2 _way;
    private float _jumpPower;
    private float _duration;
    private float _scale;
    private float _time;

    public required Label Text { get; init; }

    public Color CriticalColor { get; init; } = Color.White;

    public Color DefaultColor { get; init; } = Color.White;

    private Vector2 Size => new Vector2(Text.Text.Length * DigitWidth, LineHeight) * _scale;

    /// <param name="coveredBy">Tells how much of it others will cover on the way that it has taken; it takes the freest.</param>
    public void Play(Vector2 position, float damage, bool isCritical, Func<DamageNumberTemplate, float> coveredBy)
    {
        Text.Text = NumbersConverter.Convert(damage);
        Text.Color = isCritical ? CriticalColor : DefaultColor;
        (_scale, _time) = (isCritical ? CriticalScale : 1, 0);
        ChooseWay(position, isCritical ? CriticalFactor : 1, coveredBy);
        Show();
        Node.SetActive(true);
        if (isCritical)
            Node.SiblingIndex = int.MaxValue;
    }

    /// <summary>The area that it will share with another one, at each of some moments.</summary>
    public float Covered(DamageNumberTemplate other)
    {
        var covered = 0f;
        foreach (var moment in Moments)
            covered += Shared(PlaceAfter(moment) - other.PlaceAfter(moment), (Size + other.Size) / 2);
        return covered;
    }

    /// <summary>The same with a coin that waits at its place.</summary>
    public float Covered(Vector2 coin)
    {
        var covered = 0f;
        foreach (var moment in Moments)
            covered += Shared(PlaceAfter(moment) - coin, (Size + CoinSize) / 2);
        return covered;
    }

    /// <summary>Hundreds fly each second, too many for tweens.</summary>
    public void Update()
    {
        _time += World.Clock.Delta;
        if (_time < _duration)
            Show();
        else
            Node.SetActive(false);
    }

    private static float Shared(Vector2 distance, Vector2 reach)
    {
        var shared = Vector2.Max(reach - Vector2.Abs(distance), Vector2.Zero);
        return shared.X * shared.Y;
    }

    private static float Within((float From, float To) range, float part) => range.From + (range.To - range.From) * (part - MathF.Floor(part));

    private void ChooseWay(Vector2 position, float factor, Func<DamageNumberTemplate, float> coveredBy)
    {
        var random = World.LooksRandom;
        var (jump, time, aside) = (random.Value, random.Value, random.Value);
        var (best, leastCovered) = (0, float.MaxValue);
        for (var way = 0; way < Ways && leastCovered > 0; way++)
        {
            Take(way);
            if (coveredBy(this) is var covered && covered < leastCovered)
                (best, leastCovered) = (way, covered);
        }
        Take(best);

        void Take(int way)
        {
            _jumpPower = Within(JumpPower, jump + way * Step) * factor;
            _duration = Within(Duration, time) * factor;
            _way = new Vector2(Within(Sideways, aside + way / (float)Ways), 1);
            _start = KeepInSight(position, _way);
        }
    }

    private Vector2 PlaceAfter(float seconds)
    {
        var part = Math.Min((_time + seconds) / _duration, 1);
        return _start + _way * part + new Vector2(0, 4 * _jumpPower * part * (1 - part));
    }

    private void Show()
    {
        var part = _time / _duration;
        Node.Position = PlaceAfter(0);
        Node.LocalScale = new Vector2(_scale * (1 + Ease.OutBack(Math.Min(_time / PopSeconds, 1))) / 2);
        Text.Alpha = 1 - Ease.OutQuad(Math.Max(2 * part - 1, 0));
    }

    /// <summary>Many walkers are first hit at the very edge of an upright picture.</summary>
    private Vector2 KeepInSight(Vector2 position, Vector2 way)
    {
        if (World.Cameras.Main is not { Seen: var view } || position.X > view.Right)
            return position;
        return position with { X = Math.Min(position.X, view.Right - HalfWidth - Math.Max(way.X, 0)) };
    }
}
