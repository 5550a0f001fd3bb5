using Zorvel.Data;

namespace Zorvel.Modes.Boss;

/// <summary>Adds what only the boss mode has.</summary>
public interface IZorvelBossRuntimeService : IZorvelRuntimeService
{
    new BossLevelConfig LevelConfig { get; set; }

    ZorvelBossPreLevelPanel BossPreLevelPanel => (ZorvelBossPreLevelPanel)PreLevelPanel!;
}
