namespace Zorvel.Meta;

/// <summary>The road map's view of the levels.</summary>
public interface IRoadmapService
{
    /// <summary>Loads the pictures of the islands.</summary>
    Task Initialize();
}
