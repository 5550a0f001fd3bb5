using Zorvel.Framework.Cameras;

namespace Zorvel.Gameplay.Cameras;

/// <summary>Shakes the camera when something heavy happens.</summary>
public sealed class ShakeCameraService(ICameraService cameraService)
{
    /// <summary>None before <see cref="Initialize"/>, which needs the camera.</summary>
    public Node? Camera { get; private set; }

    public void Initialize() => Camera = cameraService.MainCamera.Node;
}
