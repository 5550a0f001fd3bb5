namespace Zorvel.Framework.Vexo;

public static class VKManager
{
    /// <summary>The publisher's kit of the game that runs here.</summary>
    public static IVKManager Instance => World.Current.Container.Resolve<IVKManager>();
}
