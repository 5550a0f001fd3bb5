using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Modes;

/// <summary>Lets the camera stand as close to the tower on the home screen as leaves the hero's head below the counters.</summary>
public sealed class HomeCamera(CameraFollowService cameraFollowService, IZorvelRuntimeService runtimeService, TowerBlocksService towerBlocksService)
{
    private const float Closest = 1.27f;

    /// <summary>The lower edge of the counters.</summary>
    private const float HeadRoom = 9;

    public void Start()
    {
        towerBlocksService.OnBlocksUpdated += Approach;
        Approach();
    }

    public void Stop()
    {
        towerBlocksService.OnBlocksUpdated -= Approach;
        cameraFollowService.WantedCloseness = 1;
    }

    private void Approach()
    {
        var hero = runtimeService.Player;
        var head = runtimeService.Tower.Blocks.TopPoint.Y + hero.TopPos.Position.Y - hero.Node.Position.Y;
        var still = CameraFollow.StillPoint.Y;
        cameraFollowService.WantedCloseness = Math.Clamp((HeadRoom - still) / (head - still), 1, Closest);
    }
}
