using Zorvel.Config;
using Zorvel.Content.Effects;

namespace Zorvel.Content.Showcases;

/// <summary>
/// Thirty walkers before a standing tower press, pile up and climb; <see cref="ShownCrowd"/> says what may happen to them.
/// "Crowd:kettle,mantis" shows other kinds.
/// </summary>
public class CrowdShowcase : Showcase
{
    public override IReadOnlyList<string> Drawings => AllEffects.Drawings;

    protected virtual int Size => 30;

    public override IEnumerable<string> SubjectsIn(World world) => ConfigAssets.Of(world).Enemies.Select(static kind => kind.Name);

    public override IEnumerable<Node> Build(World world)
    {
        var camera = new CameraView { Background = Color.Hex("#8FD9F5") };
        var rig = new Node("Camera") { camera };
        var tower = new ShownTower();
        yield return rig;
        yield return new Node("Stage") { new CrowdStage(camera), tower, new ShownCrowd(Size, Subject ?? "plain,runner") { ShownTower = tower, Camera = rig } };
    }
}
