using System.Numerics;

namespace Zorvel.Framework.Cameras;

public sealed class CameraService(IGlobalFactory globalFactory) : ICameraService
{
    private CameraView? _mainCamera;

    public CameraView MainCamera => _mainCamera ?? throw new InvalidOperationException("There is no camera yet.");

    public void Initialize() => _mainCamera = globalFactory.SpawnCamera();

    public Vector2 ScreenToWorldPoint(Vector2 viewPos) => MainCamera.ScreenToWorld(viewPos);
}
