/*
 * Registers, on top of the battle bindings, the camera follower, the enemies' damage numbers and
 * the coin flights, which ShownLevel has injected into it.
 */
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Ui.Flights;

namespace Zorvel.Content.Showcases;

/// <summary>Adds what a whole level needs.</summary>
public class LevelStage(CameraView camera) : BattleStage(camera)
{
    public override void InstallBindings(Container container)
    {
        base.InstallBindings(container);
        container.Bind<CameraFollowService>();
        container.Bind<EnemiesDamageNumbersService>();
        container.Bind<CoinFlightHandler>();
    }
}
