namespace Zorvel.Framework.Ui;

/// <summary>Hangs the canvas of its node on the camera that shows the game.</summary>
public sealed class CanvasCameraGetter : Component
{
    protected override void OnStart()
    {
        if (World.Cameras.Main is { } camera)
            Get<Canvas>()?.HangOn(camera);
    }
}
