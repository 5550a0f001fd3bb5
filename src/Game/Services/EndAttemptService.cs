namespace Zorvel.Services;

/// <summary>Carries the player's wish to give up to the battle that runs.</summary>
public sealed class EndAttemptService
{
    public event Action? OnEndAttempt;

    public void EndAttempt() => OnEndAttempt?.Invoke();
}
