using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Modes;

/// <summary>Lets the camera stand as close to the tower on the home screen as leaves the hero's hat below the counters.</summary>
public sealed class HomeCamera(
    World world, CameraFollowService cameraFollowService, IZorvelRuntimeService runtimeService, TowerBlocksService towerBlocksService)
{
    private const float Closest = 1.27f;

    /// <summary>The lower edge of the counters.</summary>
    private const float HeadRoom = 9;

    /// <summary>How far it rises above a bare head.</summary>
    private const float TallestHat = 0.85f;

    private const float SecondsOfArrival = 1.7f;

    private CancellationTokenSource _cts = new();

    /// <param name="heroArrives">He falls from a portal high in the air, which is to be seen first.</param>
    public void Start(bool heroArrives) => Start(heroArrives ? SecondsOfArrival : 0, _cts.Token).Forget();

    public void Stop()
    {
        _cts.Cancel();
        _cts = new CancellationTokenSource();
        towerBlocksService.OnBlocksUpdated -= Approach;
        cameraFollowService.WantedCloseness = 1;
    }

    private async Task Start(float delay, CancellationToken token)
    {
        if (delay > 0)
            await world.Waits.Seconds(delay, token);
        towerBlocksService.OnBlocksUpdated += Approach;
        Approach();
    }

    private void Approach()
    {
        var tower = runtimeService.Level.Tower;
        var hero = tower.Player;
        var head = tower.Blocks.TopPoint.Y + hero.TopPos.Position.Y - hero.Node.Position.Y + TallestHat;
        var still = CameraFollow.StillPoint.Y;
        cameraFollowService.WantedCloseness = Math.Clamp((HeadRoom - still) / (head - still), 1, Closest);
    }
}
