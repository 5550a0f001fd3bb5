using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Stats;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Slows enemies for the rest of their lives. Slows don't add up: the latest counts.</summary>
public sealed class SlowMechanism(float speedMultiplier, EffectName look)
{
    private readonly EnemySlowMultiplier _multiplier = new(speedMultiplier);

    public void ApplySlow(Healthable enemy)
    {
        if (enemy.AsVictim()?.Mover.SpeedLimit is not { } speed || speed.HasModifier(_multiplier))
            return;
        speed.AddModifier(_multiplier);
        enemy.Get<LongDamageEffectComponent>()?.Handle(look, sortingOrder: 0);
    }
}
