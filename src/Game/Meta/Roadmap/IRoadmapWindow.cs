namespace Zorvel.Meta.Roadmap;

/// <summary>The window with the road map.</summary>
public interface IRoadmapWindow
{
    /// <summary>Prepares it for a player who opens it by himself.</summary>
    void InitializeNormalFlow();

    void Show(Action? callback = null);

    /// <summary>The step from the level that was just won to the next one. Ends when the player has seen it.</summary>
    Task ShowRoadmapFlow();
}
