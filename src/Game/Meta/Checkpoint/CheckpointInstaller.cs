namespace Zorvel.Meta.Checkpoint;

/// <summary>Binds the checkpoints, which only the classic mode has.</summary>
public sealed class CheckpointInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<CheckpointJump>();
        container.Bind<CheckpointService>();
    }
}
