namespace Zorvel.Meta;

/// <summary>Finds a good moment to ask the player for a rating, once.</summary>
public interface IRateUsService
{
    /// <summary>Ends when the question is gone, and tells whether it was asked.</summary>
    Task<bool> TryShowAfterStageCompleted();

    void SetStageCompleted();
}
