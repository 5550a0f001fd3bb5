namespace Zorvel.Content.Showcases;

/// <summary>Thirty walkers before a standing tower press, pile up and climb; <see cref="ShownCrowd"/> says what may happen to them.</summary>
public class CrowdShowcase : Showcase
{
    private static readonly string[] Walkers =
    [
        "Walkers/Plain", "Walkers/Runner", "Walkers/Lamp", "Walkers/Bride", "Walkers/Post", "Walkers/Digger", "Walkers/Cook", "Walkers/Brute",
    ];

    public override IReadOnlyList<string> Drawings => [.. ShownTower.Stack.Select(floor => floor.Weapon)];

    protected virtual int Size => 30;

    public override IEnumerable<Node> Build(World world)
    {
        var camera = new CameraView { Background = Color.Hex("#8FD9F5") };
        var rig = new Node("Camera") { camera };
        var tower = new ShownTower();
        yield return rig;
        yield return new Node("Stage") { new CrowdStage(camera), tower, new ShownCrowd(Size, Walkers) { ShownTower = tower, Camera = rig } };
    }
}
