using Zorvel.Services;
using Zorvel.Services.Currencies;

namespace Zorvel.Modes.Classic;

/// <inheritdoc/>
public sealed class StageTower(IZorvelRuntimeService runtimeService, ILevelStages stages) : IStageTower
{
    public float CurrentFullHealth =>
        runtimeService.EnemyTowers[stages.CurrentStageIndex].HealthComponent.CurrentFullHealth.Value;
}
