namespace Zorvel.Services.Effects;

public sealed class EffectsService : IEffectsService
{
    public Task Initialize() => Task.CompletedTask;
}
