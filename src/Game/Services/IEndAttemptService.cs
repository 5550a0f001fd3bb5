namespace Zorvel.Services;

/// <summary>Carries the player's wish to give up to the battle that runs.</summary>
public interface IEndAttemptService
{
    event Action? OnEndAttempt;

    void EndAttempt();
}
