namespace Zorvel.Framework;

public sealed class GlobalFactory(GlobalFactoryConfig config, Container container) : IGlobalFactory
{
    public CameraView SpawnCamera() => container.Spawn<CameraView>(config.Camera);

    public Node SpawnUIRoot() => container.SpawnPlain(config.UIRoot);
}
