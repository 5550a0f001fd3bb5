using Zorvel.Framework.Ui;
using Zorvel.Meta;

namespace Zorvel.Modes;

/// <summary>Where the parts of a running mode find its level, its tower and its panels.</summary>
public interface IZorvelRuntimeService
{
    BaseWindow? PreLevelPanel { get; set; }

    BaseWindow? GamePanel { get; set; }

    RoadmapLevelConfig? RoadmapLevelConfig { get; }

    /// <summary>The level is to be taken down when the attempt is cleaned up.</summary>
    bool NeedUnloadLevel { get; set; }
}
