using Zorvel.Services;
using Zorvel.Services.Coins;

namespace Zorvel.Modes.Classic;

/// <inheritdoc/>
public sealed class StageTower(IZorvelRuntimeService runtimeService, ILevelStages stages) : IStageTower
{
    public float CurrentFullHealth =>
        runtimeService.Level.EnemyTowers[stages.CurrentStageIndex].HealthComponent.CurrentFullHealth.Value;
}
