using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.DevTools;

/// <summary>The speed of the game, the hero's gun, and the camera.</summary>
public sealed class DebugGameplayPagePresenter(World world, PlayerDebug playerDebug, ShakeCameraService shakes, ChromaKeyAction chromaKey)
    : DebugPagePresenterBase
{
    private static readonly float[] Speeds = [0, 0.5f, 1, 1.5f, 2, 2.5f, 3];

    public override IEnumerable<DebugRow> Rows() =>
    [
        new("Speed", [.. Speeds.Select(speed => new DebugButton($"×{speed}", () => world.Clock.Scale = speed))]) { CanFloat = true },
        new("Auto attack", new DebugSwitch(true, isOn => playerDebug.AutoAttackEnabled = isOn)),
        new("Manual attack", new DebugSwitch(true, isOn => playerDebug.ManualAttackEnabled = isOn)),
        new("Shotgun", new DebugSwitch(true, isOn => playerDebug.ShotgunEnabled = isOn)),
        new("Multi-touch", new DebugSwitch(false, isOn => world.Input.MultiTouch = isOn)),
        new("Green screen", new DebugSwitch(false, chromaKey.Invoke)),
        new(
            "Shake",
            new DebugButton("Grenade", shakes.GrenadeBoomShake),
            new DebugButton("Boss", shakes.BossJumpShake),
            new DebugButton("Death", shakes.PlayerDeathShake),
            new DebugButton("Nest", shakes.EnemyTowerDestroyShake),
            new DebugButton("Bomb", shakes.NuclearExplosionShake)) { CanFloat = true },
    ];
}
