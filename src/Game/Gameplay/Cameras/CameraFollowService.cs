using System.Numerics;
using Zorvel.Framework;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Cameras;

/// <summary>Tells where the camera should look: a little ahead of the rolling tower.</summary>
public sealed class CameraFollowService(ICameraService cameraService, World world)
{
    public const float PreLevelOffset = 2;
    public const float LevelOffset = 3;

    private const float EasedPart = 0.1f;

    private CameraTarget? _target;
    private CancellationTokenSource? _cts;
    private float _currentOffset;

    /// <summary>How far ahead of the target the camera looks now.</summary>
    public float XOffset { get; private set; }

    /// <summary>How many times nearer than in a battle the camera is to stand; it gets there softly.</summary>
    public float WantedCloseness { get; set; } = 1;

    /// <summary>How near it stands now.</summary>
    public float Closeness { get; private set; } = 1;

    /// <summary>Zero without a target.</summary>
    public Vector2 TargetPos => Exists(_target) ? _target.Pos : Vector2.Zero;

    /// <summary>Where the target is seen in this frame.</summary>
    public Vector2 ShownTargetPos => Exists(_target) ? _target.ShownPos : Vector2.Zero;

    /// <summary>In units a second.</summary>
    public float TargetVelocity => Exists(_target) ? _target.Velocity / Clock.StepLength : 0;

    /// <summary>World x of the left edge of what is seen, up to which the scenery must reach.</summary>
    public float MinWorldXPos => MainCam.Seen.Left;

    /// <summary>World x of the right edge of the picture in a battle, also while the camera still steps back to it: nobody is to appear before its eyes.</summary>
    public float MaxWorldXPos
    {
        get
        {
            var halfPicture = MainCam.View.Width * Closeness / 2;
            return MainCam.Right + (halfPicture - CameraFollow.StillPoint.X) * (1 - 1 / Closeness) + OffsetToCome;
        }
    }

    /// <summary>Where the right edge of the picture will lie when the target has gone on for so long.</summary>
    public float MaxWorldXPosAfter(float way) => TargetPos.X + way + XOffset + OffsetToCome + MainCam.View.Width * Closeness / 2;

    public CameraView MainCam => cameraService.MainCamera;

    public void StartCameraFollow(CameraTarget target, CancellationToken token)
    {
        StopCameraFollow();
        _target = target;
        _cts = CancellationTokenSource.CreateLinkedTokenSource(token);
        world.Waits.EachFrame(Ease, _cts.Token);
    }

    /// <summary>The camera keeps its present distance from the target.</summary>
    public void StopCameraFollow() => _cts.CancelAndDisposeSafe();

    public void SetPreLevelCameraOffset() => _currentOffset = PreLevelOffset;

    public void SetInLevelCameraOffset() => _currentOffset = LevelOffset;

    private float OffsetToCome => _cts is { IsCancellationRequested: false } && Exists(_target) ? _target.XOffset + _currentOffset - XOffset : 0;

    private void Ease()
    {
        if (Exists(_target))
            XOffset += OffsetToCome * EasedPart;
        Closeness += (WantedCloseness - Closeness) * EasedPart;
    }
}
