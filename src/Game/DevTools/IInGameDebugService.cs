namespace Zorvel.DevTools;

/// <summary>The developers' menu.</summary>
public interface IInGameDebugService
{
    void Initialize();
}
