using Zorvel.Data;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes;

namespace Zorvel.DevTools;

/// <summary>An ordinary hit, so a hero who cannot be hurt survives it. Only in a battle: at home nobody would hear of his death.</summary>
public sealed class KillPlayerAction(World world, IGameModesService modes)
{
    private const float Damage = 2147483648f;

    public void Invoke()
    {
        if (modes.IsInGameLoopState())
            world.Scenes.Find<PlayerOnTower>(includeInactive: false)?.TakeDamage(new DamageData(Damage, DamageType.None));
    }
}
