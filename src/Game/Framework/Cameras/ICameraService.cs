using System.Numerics;

namespace Zorvel.Framework.Cameras;

/// <summary>The camera that shows the game, and the way between its picture and the world.</summary>
public interface ICameraService
{
    /// <summary>There once <see cref="Initialize"/> was called.</summary>
    CameraView MainCamera { get; }

    void Initialize();

    /// <summary>In pixels from the lower left corner of the picture.</summary>
    Vector2 WorldToViewportPoint(Vector2 worldPos);

    Vector2 WorldToScreenPoint(Vector2 worldPos);

    Vector2 ScreenToWorldPoint(Vector2 viewPos);
}
