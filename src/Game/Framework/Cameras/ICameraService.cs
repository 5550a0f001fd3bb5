using System.Numerics;

namespace Zorvel.Framework.Cameras;

/// <summary>The camera that shows the game, and the way between its picture and the world.</summary>
public interface ICameraService
{
    /// <summary>There once <see cref="Initialize"/> was called.</summary>
    CameraView MainCamera { get; }

    void Initialize();

    Vector2 ScreenToWorldPoint(Vector2 viewPos);
}
