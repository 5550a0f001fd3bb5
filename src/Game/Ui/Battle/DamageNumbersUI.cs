using System.Numerics;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Ui.Battle;

/// <summary>Shows the damage that enemies take, in numbers that are used again and again.</summary>
public sealed class DamageNumbersUI : Component
{
    private const int NumbersCount = 100;

    [Inject] private readonly EnemiesDamageNumbersService _damageNumbersService = null!;

    private readonly List<DamageNumberTemplate> _damageNumbersPool = [];

    public required Template NumberTemplate { get; init; }

    protected override void OnCreate()
    {
        _damageNumbersService.OnNumberEffectCalled += SpawnDamageNumber;
        for (var i = 0; i < NumbersCount; i++)
        {
            var number = World.Scenes.Spawn(NumberTemplate, Node, static copy => copy.SetActive(false));
            _damageNumbersPool.Add(number.Need<DamageNumberTemplate>());
        }
    }

    protected override void OnDestroy() => _damageNumbersService.OnNumberEffectCalled -= SpawnDamageNumber;

    /// <summary>Shows nothing while all numbers are in use.</summary>
    private void SpawnDamageNumber(Vector2 position, float damage, bool isCritical) =>
        _damageNumbersPool.Find(static number => !number.Node.ActiveSelf)?.Play(position, damage, isCritical);
}

/// <summary>A number that jumps out of a hurt enemy and fades. Critical ones are larger and fly farther.</summary>
public sealed class DamageNumberTemplate : Component, IUpdate
{
    private const float CriticalScale = 1.25f;
    private const float CriticalFactor = 1.5f;
    private const float HalfWidth = 0.6f;
    private const float PopSeconds = 0.14f;

    private Vector2 _start;
    private Vector2 _way;
    private float _jumpPower;
    private float _duration;
    private float _scale;
    private float _time;

    public required Label Text { get; init; }

    public Color CriticalColor { get; init; } = Color.White;

    public Color DefaultColor { get; init; } = Color.White;

    public void Play(Vector2 position, float damage, bool isCritical)
    {
        var factor = isCritical ? CriticalFactor : 1;
        var random = World.LooksRandom;
        _jumpPower = random.Range(0.3f, 1) * factor;
        _duration = random.Range(0.4f, 0.6f) * factor;
        _way = new Vector2(random.Range(-0.3f, 1), 1);

        Text.Text = NumbersConverter.Convert(damage);
        Text.Color = isCritical ? CriticalColor : DefaultColor;
        (_start, _scale, _time) = (KeepInSight(position, _way), isCritical ? CriticalScale : 1, 0);
        Show();
        Node.SetActive(true);
        if (isCritical)
            Node.SiblingIndex = int.MaxValue;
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

    private void Show()
    {
        var part = _time / _duration;
        Node.Position = _start + _way * part + new Vector2(0, 4 * _jumpPower * part * (1 - part));
        Node.LocalScale = new Vector2(_scale * (1 + Ease.OutBack(Math.Min(_time / PopSeconds, 1))) / 2);
        Text.Alpha = 1 - Ease.OutQuad(Math.Max(2 * part - 1, 0));
    }

    /// <summary>Many walkers are first hit at the very edge of what is seen.</summary>
    private Vector2 KeepInSight(Vector2 position, Vector2 way)
    {
        if (World.Cameras.Main is not { Seen: var seen } || position.X > seen.Right)
            return position;
        return position with { X = Math.Min(position.X, seen.Right - HalfWidth - Math.Max(way.X, 0)) };
    }
}
