namespace Zorvel.Framework;

/// <summary>Makes what exists once in the application.</summary>
public interface IGlobalFactory
{
    CameraView SpawnCamera();

    /// <summary>The canvas that carries the panels.</summary>
    Node SpawnUIRoot();
}

public sealed class GlobalFactory(GlobalFactoryConfig config, Container container) : IGlobalFactory
{
    public CameraView SpawnCamera() => container.Spawn<CameraView>(config.Camera);

    public Node SpawnUIRoot() => container.SpawnPlain(config.UIRoot);
}

/// <summary>The templates of what exists once in the application.</summary>
public sealed class GlobalFactoryConfig
{
    public required Template Camera { get; init; }
    public required Template UIRoot { get; init; }
}
