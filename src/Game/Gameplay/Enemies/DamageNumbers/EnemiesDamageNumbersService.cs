using System.Numerics;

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
