/*
 * Builds one scripted world and an initialised EffectsService for a test class to share. The world
 * is made by its property initialiser before the constructor body uses it, and lives until
 * Dispose.
 */
using Zorvel.Content.Effects;
using Zorvel.Content.Sounds;
using Zorvel.Content.Tests.Modes;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Tests.Effects;

/// <summary>A game that has loaded all effects, which takes a while.</summary>
public sealed class LoadedEffects : IDisposable
{
    public LoadedEffects()
    {
        Service = new(World, World.Container, AllEffects.Config, new NoPanels(World.Scenes.Put(new RectNode("Interface") { new Canvas() })));
        World.Container.BindInstance<IEffectsService>(Service);
        var loading = Service.Initialize();
        // Loading is driven by running the world's frames here; blocking on the task instead would
        // leave it without them.
        while (!loading.IsCompleted)
            World.Frame();
        // A completed task may have failed; this throws its exception here rather than letting
        // tests meet a half-loaded service.
        loading.GetAwaiter().GetResult();
    }

    public World World { get; } = new(new WorldOptions { Scripted = true, Content = typeof(SoundGroups).Assembly, CacheFolder = PlayedGame.Cache });

    public EffectsService Service { get; }

    public void Dispose() => World.Dispose();

    /// <summary>
    /// Supplies the root node only; asking it for a panel throws.
    /// </summary>
    private sealed class NoPanels(Node root) : IUIFactory
    {
        public Node UIRoot => root;

        public Task Initialize() => Task.CompletedTask;

        public Task<T> CreatePanel<T>(PanelName panelName, Container? container, Node? parent) where T : BaseWindow =>
            throw new NotSupportedException();

        public void DestroyPanel(BaseWindow panel)
        {
        }
    }
}
