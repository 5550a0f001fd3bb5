namespace Zorvel.Services.Updates;

/// <summary>Lets services take part in every frame.</summary>
public interface IUpdateRunnerService
{
    void Initialize();
}
