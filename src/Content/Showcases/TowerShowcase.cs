using Zorvel.Content.Effects;

namespace Zorvel.Content.Showcases;

/// <summary>The tower rolls along a street with a full stack; the operations of <see cref="ShownTower"/> happen to it.</summary>
public sealed class TowerShowcase : Showcase
{
    public override IReadOnlyList<string> Drawings => [.. BattleStage.Drawings, .. AllEffects.Drawings];

    public override IEnumerable<Node> Build(World world)
    {
        var camera = new CameraView { Background = Color.Hex("#8FD9F5") };
        var rig = new Node("Camera") { camera };
        yield return new Node("Stage") { new BattleStage(camera), new ShownTower { Camera = rig } };
        yield return rig;
        foreach (var piece in BattleStage.Street(world, rig))
            yield return piece;
    }
}
