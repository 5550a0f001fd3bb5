namespace Zorvel.Content.Scenery;

/// <summary>Keeps its node before the camera, whatever that does: for what is infinitely far away.</summary>
public sealed class Backdrop : Component, ILateUpdate
{
    public void LateUpdate()
    {
        if (World.Cameras.Main is { } camera)
            Node.Position = camera.Node.Position;
    }
}
