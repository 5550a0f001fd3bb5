using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Brings the numbers of all living enemies to the screen.</summary>
public sealed class EnemiesDamageNumbersService
{
    private readonly Action<Vector2, float, bool> _numberEffectCalled;

    public EnemiesDamageNumbersService() =>
        _numberEffectCalled = (position, damage, isCritical) => OnNumberEffectCalled?.Invoke(position, damage, isCritical);

    /// <summary>Raised with the place, the damage and whether it was critical.</summary>
    public event Action<Vector2, float, bool>? OnNumberEffectCalled;

    /// <summary>Every frame of a battle.</summary>
    public void UpdateEffects(IReadOnlyList<IDamageNumberSource> enemiesList)
    {
        for (var i = 0; i < enemiesList.Count; i++)
            UpdateEffects(enemiesList[i]);
    }

    public void UpdateEffects(IDamageNumberSource boss)
    {
        boss.DamageNumberEffect.OnDamageTaken = _numberEffectCalled;
        boss.DamageNumberEffect.AddFrame();
    }
}

/// <summary>Picks the hits of one enemy that show a number, so that the numbers can be read.</summary>
/// <param name="target">Who is hit.</param>
/// <param name="framesDelay">The frames between two numbers; the first hit shows one at once.</param>
public sealed class DamageNumberEffect(Healthable target, int framesDelay)
{
    private int _framesLeft;

    /// <summary>Gets the place, the damage and whether it was critical.</summary>
    public Action<Vector2, float, bool>? OnDamageTaken { get; set; }

    public void Handle(DamageData damageData)
    {
        if (_framesLeft > 0)
            return;
        OnDamageTaken?.Invoke(target.DamageColliderComponent.GetRandomDamagePoint(), damageData.Damage, damageData.IsCritical);
        _framesLeft = framesDelay;
    }

    public void AddFrame() => _framesLeft = Math.Max(_framesLeft - 1, 0);
}

/// <summary>An enemy or boss whose hits show numbers.</summary>
public interface IDamageNumberSource
{
    DamageNumberEffect DamageNumberEffect { get; }
}
