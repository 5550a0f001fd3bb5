namespace Zorvel.Services;

public sealed class EndAttemptService : IEndAttemptService
{
    public event Action? OnEndAttempt;

    public void EndAttempt() => OnEndAttempt?.Invoke();
}
