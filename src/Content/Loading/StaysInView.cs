using System.Numerics;

namespace Zorvel.Content.Loading;

/// <summary>Keeps its node over the whole picture, whichever camera shows it, wherever that goes and however near it comes.</summary>
public sealed class StaysInView : Component, ILateUpdate
{
    public void LateUpdate()
    {
        if (World.Cameras.Main?.View is not { } view)
            return;
        Node.Position = view.Center;
        Node.LocalScale = new Vector2(view.Size.X / World.Screen.PictureUnits.X);
    }
}
