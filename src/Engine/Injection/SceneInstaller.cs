namespace Engine;

/// <summary>
/// Opens the scope of its scene below the application's, and fills all objects of the scene before they wake.
/// The scope ends with the scene.
/// </summary>
public abstract class SceneInstaller : Component, ISceneInstaller, IInstaller
{
    public abstract void InstallBindings(Container container);

    void ISceneInstaller.Install(Scene scene)
    {
        var components = scene.Roots.SelectMany(root => root.GetAllInChildren<Component>(includeInactive: true)).ToList();
        var container = scene.Container = new Container(World.Container, scene);
        container.Inject(this);
        container.Install(this);
        foreach (var component in components)
        {
            if (component != this)
                container.Inject(component);
        }
        container.Start();
    }
}

/// <summary>Binds a group of services that belong together.</summary>
public interface IInstaller
{
    void InstallBindings(Container container);
}
