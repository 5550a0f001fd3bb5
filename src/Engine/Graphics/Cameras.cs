namespace Engine;

/// <summary>The enabled cameras; the one enabled last shows the game.</summary>
public sealed class Cameras
{
    private readonly List<CameraView> _cameras = [];

    public CameraView? Main => _cameras.Count > 0 ? _cameras[^1] : null;

    internal void Add(CameraView camera) => _cameras.Add(camera);

    internal void Remove(CameraView camera) => _cameras.Remove(camera);
}
