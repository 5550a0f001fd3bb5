using Zorvel.Gameplay.Enemies;

namespace Zorvel.Gameplay.Level;

/// <summary>What is being played in the running mode.</summary>
public interface IZorvelRuntimeService
{
    /// <summary>The level that stands; who asks while none does is told so.</summary>
    BuiltLevel Level { get; }

    /// <summary>None before the first level is built, and from one to the next.</summary>
    BuiltLevel? LevelIfBuilt { get; }

    /// <summary>Those of the present battle, or of the next one.</summary>
    BaseEnemiesController CurrentEnemiesController { get; }
}

/// <inheritdoc/>
public sealed class ZorvelRuntimeService : IZorvelRuntimeService
{
    public BuiltLevel Level => LevelIfBuilt ?? throw new InvalidOperationException("No level is built.");

    public BuiltLevel? LevelIfBuilt { get; set; }

    public BaseEnemiesController CurrentEnemiesController
    {
        get => field ?? throw new InvalidOperationException("Nobody leads the enemies yet.");
        set;
    }
}
