namespace Zorvel.Meta;

/// <summary>The window with the road map.</summary>
public interface IRoadmapWindow
{
    /// <summary>Prepares it for a player who opens it by himself.</summary>
    void InitializeNormalFlow();

    void Show(Action? callback = null);
}
