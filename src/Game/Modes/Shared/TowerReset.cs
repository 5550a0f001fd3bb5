using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;

namespace Zorvel.Modes;

/// <summary>After a win a mode begins anew, with a bare tower and an empty purse.</summary>
public sealed class TowerReset(
    GeneralCoinsService generalCoinsService, InLevelCoinsService inLevelCoinsService, ITowerInteractionsService towerInteractionsService,
    TowerBlocksService towerBlocksService, ResourceSpawnService resourceSpawnService, IBuffService buffService)
{
    public void Reset()
    {
        buffService.DeleteSave();
        generalCoinsService.Reset();
        towerInteractionsService.ClearProgress();
        towerBlocksService.UpdateBlocksStateManually();
        inLevelCoinsService.ResetCounters();
        resourceSpawnService.ResetLevel();
    }
}
