namespace Zorvel.Services.Updates;

public sealed class UpdateRunnerService : IUpdateRunnerService
{
    public void Initialize()
    {
    }
}
