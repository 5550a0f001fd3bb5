using Zorvel.Content.Effects;
using Zorvel.Content.Templates.Level;
using Zorvel.Content.Ui;

namespace Zorvel.Content.Showcases;

/// <summary>The tower rolls through the city by day; three nests take hits and fall, coins fly, numbers jump.</summary>
public class LevelShowcase : Showcase
{
    private const int InterfaceOrder = 5000;

    private static readonly string[] Flying =
        ["props/coin", "ui/icon-gem", "ui/icon-exp", "ui/icon-key", "ui/icon-energy", "ui/icon-ticket", "effects/halo"];

    public override IReadOnlyList<string> Drawings => [.. Kit.Drawings, .. AllEffects.Drawings, "ui/icon-coin", .. Flying];

    protected virtual string View => "Lands/Of/city/sky";

    public override IEnumerable<Node> Build(World world)
    {
        var camera = new CameraView { Background = Color.Hex("#2B1B33") };
        var tower = new ShownTower();
        var counter = Kit.Of(world).Counter("coin", "0", out var coins).Pinned(Anchor.TopRight, -40, -60);
        yield return new Node("Rig") { new Node("Camera") { camera } };
        yield return new Node("Stage")
        {
            new LevelStage(camera), tower,
            new ShownLevel(View, "Nests/Of/city/nest-1", "Nests/Of/city/nest-2", "Nests/Of/city/nest-3")
            {
                ShownTower = tower, Camera = camera, Counter = coins, CoinIcon = counter.Find("coin")!,
            },
        };
        var page = new RectNode("Interface")
        {
            new Canvas { Order = InterfaceOrder },
            DamageNumbers.Panel(world),
            counter,
            Coins.FlightPanel(world),
        };
        page.Add(new HangsOnCamera(camera));
        yield return page;
    }

    private sealed class HangsOnCamera(CameraView camera) : Component
    {
        protected override void OnStart() => Node.Need<Canvas>().HangOn(camera);
    }
}
