namespace Zorvel.Framework.Execution;

/// <summary>Measures how long pieces of work take, for developers.</summary>
public interface IExecutionService
{
    void Run(string key);

    /// <summary>Writes the time since <see cref="Run"/> to the log.</summary>
    void Stop(string key);

    void StopAll();
}
