using Zorvel.Data;
using Zorvel.Gameplay.Towers;

namespace Zorvel.DevTools;

/// <summary>An ordinary hit, so a hero who cannot be hurt survives it.</summary>
public sealed class KillPlayerAction(World world)
{
    private const float Damage = 2147483648f;

    public void Invoke() => world.Scenes.Find<PlayerOnTower>(includeInactive: false)?.TakeDamage(new DamageData(Damage, DamageType.None));
}
