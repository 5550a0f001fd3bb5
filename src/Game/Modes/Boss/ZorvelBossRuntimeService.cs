using Zorvel.Data;

namespace Zorvel.Modes.Boss;

/// <inheritdoc cref="IZorvelBossRuntimeService"/>
public sealed class ZorvelBossRuntimeService : ModeRuntimeService<BossLevelConfig>, IZorvelBossRuntimeService;
