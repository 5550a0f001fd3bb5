namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <summary>Binds the bubbles, which only the classic mode has.</summary>
public sealed class BubbleBoosterInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<BubbleBoosterService>();
        container.Bind<BubbleBoosterDebugActivate>();
    }
}
