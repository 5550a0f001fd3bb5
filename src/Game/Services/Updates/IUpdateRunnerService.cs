namespace Zorvel.Services.Updates;

/// <summary>Lets services and other plain objects act at every frame or physics step.</summary>
public interface IUpdateRunnerService
{
    /// <summary>Must run before anybody subscribes.</summary>
    void Initialize();

    /// <param name="subscriber">Acts at physics steps if it can, else at frames.</param>
    void Subscribe(object subscriber);

    void UnSubscribe(object subscriber);
}
