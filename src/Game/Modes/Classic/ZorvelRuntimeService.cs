using Zorvel.Data;

namespace Zorvel.Modes.Classic;

/// <inheritdoc cref="IZorvelMainRuntimeService"/>
public sealed class ZorvelRuntimeService : ModeRuntimeService<ZorvelLevelConfig>, IZorvelMainRuntimeService;
