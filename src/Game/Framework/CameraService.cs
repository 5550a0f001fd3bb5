using System.Numerics;

namespace Zorvel.Framework;

/// <summary>The camera that shows the game, and the way between its picture and the world.</summary>
public interface ICameraService
{
    /// <summary>There once <see cref="Initialize"/> was called.</summary>
    CameraView MainCamera { get; }

    void Initialize();

    Vector2 ScreenToWorldPoint(Vector2 viewPos);
}

public sealed class CameraService(IGlobalFactory globalFactory) : ICameraService
{
    private CameraView? _mainCamera;

    public CameraView MainCamera => _mainCamera ?? throw new InvalidOperationException("There is no camera yet.");

    public void Initialize() => _mainCamera = globalFactory.SpawnCamera();

    public Vector2 ScreenToWorldPoint(Vector2 viewPos) => MainCamera.ScreenToWorld(viewPos);
}
