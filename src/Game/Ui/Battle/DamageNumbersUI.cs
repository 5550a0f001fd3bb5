using System.Numerics;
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
