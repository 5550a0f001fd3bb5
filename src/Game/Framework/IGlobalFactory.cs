namespace Zorvel.Framework;

/// <summary>Makes what exists once in the application.</summary>
public interface IGlobalFactory
{
    CameraView SpawnCamera();

    /// <summary>The canvas that carries the panels.</summary>
    Node SpawnUIRoot();
}
