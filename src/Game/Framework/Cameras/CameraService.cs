using System.Numerics;

namespace Zorvel.Framework.Cameras;

public sealed class CameraService(IGlobalFactory globalFactory) : ICameraService
{
    private CameraView? _mainCamera;

    public CameraView MainCamera => _mainCamera ?? throw new InvalidOperationException("There is no camera yet.");

    public void Initialize() => _mainCamera = globalFactory.SpawnCamera();

    public Vector2 WorldToViewportPoint(Vector2 worldPos) => MainCamera.WorldToViewport(worldPos) * MainCamera.PixelSize;

    public Vector2 WorldToScreenPoint(Vector2 worldPos) => MainCamera.WorldToScreen(worldPos);

    public Vector2 ScreenToWorldPoint(Vector2 viewPos) => MainCamera.ScreenToWorld(viewPos);
}
