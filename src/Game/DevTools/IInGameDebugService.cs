namespace Zorvel.DevTools;

/// <summary>The developers' menu.</summary>
public interface IInGameDebugService
{
    /// <summary>Decides once whether there is one in this run.</summary>
    void Initialize();

    /// <summary>Opens it, or closes it when it is open.</summary>
    void ShowDebug();
}
