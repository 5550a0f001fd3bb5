using System.Numerics;
using Zorvel.Framework;

namespace Zorvel.Gameplay.Cameras;

/// <summary>Shakes the camera when something heavy happens. A new shake takes the place of the last one.</summary>
public sealed class ShakeCameraService(ICameraService cameraService)
{
    private const float Randomness = 90;

    private Tween? _camShakeTween;
    private Tween? _enemyTowerDestroyShakeTween;

    /// <summary>None before <see cref="Initialize"/>, which needs the camera.</summary>
    public Node? Camera { get; private set; }

    public void Initialize() => Camera = cameraService.MainCamera.Node;

    /// <summary>Waits for nobody but a falling enemy tower.</summary>
    public void GrenadeBoomShake()
    {
        if (_enemyTowerDestroyShakeTween is not { IsPlaying: true })
            SampleShake(0.6f, new Vector2(0.0525f, 0.035f), 8);
    }

    public void BossJumpShake() => SampleShake(0.5f, new Vector2(0, 0.08f), 10);

    public void BossLongTrill() => SampleShake(3, new Vector2(0.035f, 0.07f), 20);

    public void PlayerDeathShake() => SampleShake(1.5f, new Vector2(0.1f, 0.1f), 16);

    public void NuclearExplosionShake() => SampleShake(3, new Vector2(0.25f, 0.25f), 16);

    public void EnemyTowerDestroyShake() => _enemyTowerDestroyShakeTween = Shake(1.3f, new Vector2(0.15f, 0.075f), 14, Randomness);

    public void SampleShake(float duration, Vector2 strength, int vibrato, float randomness = Randomness) =>
        _camShakeTween = Shake(duration, strength, vibrato, randomness);

    /// <summary>Ends every shake, with the camera at rest.</summary>
    public void ResetTween()
    {
        _camShakeTween?.Kill(complete: true);
        _enemyTowerDestroyShakeTween?.Kill(complete: true);
        _camShakeTween = _enemyTowerDestroyShakeTween = null;
    }

    private Tween? Shake(float duration, Vector2 strength, int vibrato, float randomness)
    {
        ResetTween();
        return Camera is { } camera
            ? camera.ShakePosition(strength, duration, vibrato, randomness).OnDone(() => camera.LocalPosition = Vector2.Zero)
            : null;
    }
}
