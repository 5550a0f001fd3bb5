using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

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
