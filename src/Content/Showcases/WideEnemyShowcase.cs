/*
 * Tries out a sorting trick: the tower is one sorting group at a fixed order, while the enemy has
 * no active group, so that his sprites are sorted singly and can lie on both sides of it. The
 * three order constants have to keep their sequence.
 */
using System.Numerics;

namespace Zorvel.Content.Showcases;

/// <summary>A wide enemy walks through the tower: its far legs pass behind it, its near ones before it.</summary>
public sealed class WideEnemyShowcase : Showcase
{
    private const string Enemy = "worlds/city/brute";
    private const int BehindTower = -8500;
    private const int Tower = -8000;
    private const int BeforeTower = -4000;

    private static readonly string[] Behind = ["arm-back", "leg-back"];

    public override IReadOnlyList<string> Drawings => [Enemy, "tower/block-1", "tower/block-3"];

    public override IEnumerable<Node> Build(World world)
    {
        yield return new Node("Camera") { new CameraView { Background = Color.Hex("#C9DDE8") } };
        yield return new Node("Tower")
        {
            new SortingGroup { Order = Tower },
            new Node("Lower") { new SpriteView { Sprite = world.Drawings["tower/block-1"].Whole } }.Scaled(2),
            new Node("Upper") { new SpriteView { Sprite = world.Drawings["tower/block-3"].Whole } }.Scaled(2).At(0, 2.7f),
        }.At(-2, 0);

        var drawing = world.Drawings[Enemy];
        var feet = new Vector2(drawing["torso"].Pivot.X, drawing.Number("ground"));
        var enemy = Figure.Build(drawing, feet).Scaled(2.4f).At(0, -2);
        // An active group would sort him as one piece, wholly before or wholly behind the tower.
        enemy.Need<SortingGroup>().Enabled = false;
        // A part of order 3 ends at -8497 if it is named in Behind, otherwise at -3997.
        foreach (var part in enemy.GetAllInChildren<SpriteView>(includeInactive: true))
            part.Order += Behind.Contains(part.Node.Name) ? BehindTower : BeforeTower;
        yield return enemy;
    }
}
