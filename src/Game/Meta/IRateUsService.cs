namespace Zorvel.Meta;

/// <summary>Finds a good moment to ask the player for a rating.</summary>
public interface IRateUsService
{
    void SetStageCompleted();
}
