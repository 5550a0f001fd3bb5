using Zorvel.Meta;

namespace Zorvel.Modes;

/// <summary>Holds the objects of the level that a mode plays.</summary>
public interface IZorvelRuntimeService
{
    /// <summary>None before a level is built.</summary>
    RoadmapLevelConfig? RoadmapLevelConfig { get; }

    /// <summary>The level is to be taken down when the attempt is cleaned up.</summary>
    bool NeedUnloadLevel { get; set; }
}
