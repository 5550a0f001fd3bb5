namespace Zorvel.Content.Loading;

/// <summary>Keeps its node in the middle of the picture, whichever camera shows it and wherever that goes.</summary>
public sealed class StaysInView : Component, ILateUpdate
{
    public void LateUpdate()
    {
        if (World.Cameras.Main is { } camera)
            Node.Position = camera.View.Center;
    }
}
