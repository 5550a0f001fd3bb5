using Zorvel.Framework.Cameras;

namespace Zorvel.DevTools;

/// <summary>Makes what developers see over the game; all of it outlives the modes.</summary>
public sealed class InGameDebugViewFactory(World world, InGameDebugConfig config, ICameraService cameraService)
{
    public DebugRootController CreateDebugRoot() => OnCamera(config.DebugRoot).Need<DebugRootController>();

    public Node CreateProfiler() => OnCamera(config.Profiler);

    public Node CreateFpsCounter() => world.Scenes.Put(new Node("FpsCounter") { new FpsStats() }, cameraService.MainCamera.Node);

    public Node CreateConsole() => world.Scenes.Spawn(config.Console);

    private Node OnCamera(Template template)
    {
        var view = world.Scenes.Spawn(template);
        view.Need<Canvas>().HangOn(cameraService.MainCamera);
        return view;
    }
}
