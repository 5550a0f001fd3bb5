using Zorvel.Data;

namespace Zorvel.Modes;

/// <summary>Adds what only the classic mode has.</summary>
public interface IZorvelMainRuntimeService : IZorvelRuntimeService
{
    new ZorvelLevelConfig LevelConfig { get; set; }
}
