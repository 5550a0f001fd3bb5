namespace Zorvel.Framework.Execution;

public sealed class ExecutionInstaller : IInstaller
{
    public void InstallBindings(Container container) => container.Bind<ExecutionService>();
}
