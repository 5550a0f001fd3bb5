/*
 * Owns one runner component, which Initialize puts into the world on a lasting node, and passes
 * subscribers straight on to it.
 */
namespace Zorvel.Services.Updates;

/// <inheritdoc/>
public sealed class UpdateRunnerService(World world) : IUpdateRunnerService
{
    private readonly UpdateRunnerComponent _runner = new();

    public void Initialize() => world.Scenes.Put(new Node("[UpdateRunner]") { _runner }).KeepForever();

    public void Subscribe(object subscriber) => _runner.Subscribe(subscriber);

    public void UnSubscribe(object subscriber) => _runner.UnSubscribe(subscriber);
}
