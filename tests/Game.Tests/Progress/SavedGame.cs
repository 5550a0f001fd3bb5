using Zorvel.Progress;
using Zorvel.Progress.Local;
using Zorvel.Progress.Server;

namespace Zorvel.Tests.Progress;

/// <summary>A game of which only the saved state runs.</summary>
internal sealed class SavedGame : IDisposable
{
    public SavedGame(string folder = "", ICloudSaveService? cloud = null, bool isScripted = true)
    {
        World = new World(new WorldOptions { DataFolder = folder, Scripted = isScripted });
        World.Log.Written += line => Log.Add(line.Text);
        World.Container.BindInstance(cloud ?? StandIn.For<ICloudSaveService>());
        World.Container.Install(new ProgressInstaller());
    }

    public World World { get; }

    public Storage Storage => World.Storage;

    public IReadOnlyList<IPersistent> Sections => World.Container.ResolveAll<IPersistent>();

    public List<string> Log { get; } = [];

    public T Get<T>() where T : class => World.Container.Resolve<T>();

    /// <summary>What start-up does with the saved state.</summary>
    public SavedGame Begin()
    {
        var choice = Get<ProgressResolverService>().PickBestSaveBetweenLocalAndRemote();
        Assert.True(choice.IsCompleted);
        return this;
    }

    public void Dispose() => World.Dispose();
}
