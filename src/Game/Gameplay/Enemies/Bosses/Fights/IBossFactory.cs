using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Makes the boss of the running level. He is loaded and released with that level.</summary>
public interface IBossFactory
{
    /// <param name="maxXPos">The right edge of the picture.</param>
    /// <param name="lvl">He becomes part of it.</param>
    /// <param name="levelShowNumber">The step with which his health grows.</param>
    /// <param name="manuallySpawnCallback">Lets out those whom he brings along.</param>
    BaseBoss CreateBoss(float maxXPos, LevelData lvl, int levelShowNumber, ManualSpawn manuallySpawnCallback);
}
