using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;

namespace Zorvel.DevTools;

/// <summary>The developers' keys. They rest while somebody types, and all but that of the menu also while no mode runs.</summary>
public sealed class DebugKeyboard(
    int menuKey, Action showMenu, IGameModesService modes, ForcePassLevelHandler forcePass, KillPlayerAction killPlayer, TowerTools tower)
    : Component, IUpdate
{
    private const int Coins = 1_000_000;
    private const int Energy = 1000;

    private Input Input => World.Input;

    public void Update()
    {
        if (Input.KeyWentUp('r') || Input.KeyWentUp('t'))
            World.Clock.FastForward = null;
        if (Input.EditedField != null)
            return;
        if (Input.KeyWentDown(menuKey))
            showMenu();
        if (modes.RunningMachine() == null)
            return;
        Cheat();
        if (Input.KeyWentDown('r'))
            World.Clock.FastForward = 4;
        if (Input.KeyWentDown('t'))
            World.Clock.FastForward = 8;
    }

    private void Cheat()
    {
        if (Input.KeyWentDown('c'))
            modes.Find<GeneralCoinsService>()!.Add(Coins);
        if (Input.KeyWentDown('e'))
            modes.Find<ResourceSpawnService>()!.AddResource(Energy);
        if (Input.KeyWentDown('k'))
            killPlayer.Invoke();
        if (Input.KeyWentDown('q'))
            tower.ResetTower();
        if (Input.KeyWentDown('f'))
            forcePass.InvokePass().Forget();
    }
}
