using Zorvel.Framework.States;
using Zorvel.Gameplay.Cameras;

namespace Zorvel.Gameplay.Level;

/// <summary>Lets the enemies come that wait at a place of the road.</summary>
public sealed class LevelTimelineSpawnByDistanceCalculator(
    CameraFollowService cameraFollowService, SpecialEnemySpawner specialEnemySpawner, Action<int> spawnCallback) : IFixedUpdatableState
{
    /// <summary>A stage begins without them.</summary>
    private const int FramesRequired = 25;

    private int _frameCounter;

    public void FixedUpdate()
    {
        if (_frameCounter < FramesRequired && ++_frameCounter < FramesRequired)
            return;
        var special = specialEnemySpawner.GetSpecialEnemy(cameraFollowService.TargetPos.X);
        if (special >= 0)
            spawnCallback(special);
    }
}
