using Zorvel.Gameplay.Towers;
using Zorvel.Meta;

namespace Zorvel.Gameplay.Level;

/// <summary>Everything that one level is built from; drawings, templates and sounds go by name.</summary>
public class LevelConfig
{
    public RoadmapLevelConfig RoadmapConfig { get; init; } = new();

    /// <summary>The template of the scenery.</summary>
    public string LevelView { get; init; } = "";

    public LevelTimeline LevelTimeline { get; init; } = new();
    public TowerConfig TowerConfig { get; init; } = new();

    /// <summary>The templates of the enemy towers, one for each stage.</summary>
    public IReadOnlyList<string> EnemyTowers { get; init; } = [];

    public string AmbientMusic { get; init; } = "";
    public string AdditionalLevelCreaturesSound { get; init; } = "";
    public string ThemeMusic { get; init; } = "";
}
