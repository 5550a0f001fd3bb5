namespace Zorvel.DevTools;

public sealed class InGameDebugService : IInGameDebugService
{
    public void Initialize()
    {
    }
}
