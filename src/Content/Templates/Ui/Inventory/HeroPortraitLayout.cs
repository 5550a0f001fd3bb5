using System.Numerics;
using Zorvel.Content.Motions;
using Zorvel.Shop.Inventory;

namespace Zorvel.Content.Templates;

/// <summary>The large hero of the inventory, standing on his node.</summary>
internal static class HeroPortraitLayout
{
    public static HeroPortrait Build(World world)
    {
        var hero = world.Drawings["equipment/hero-large"];
        var layers = new Dictionary<string, Image>();
        var feet = hero.Point("feet");
        var (torso, head) = (hero["torso"].Pivot, hero["head"].Pivot);
        var figure = new RectNode("Figure")
        {
            new ClipPlayer { Clip = HeroMotions.Idle, StartsItself = true },
            Joint("leg-back", feet, Layer("leg-back")),
            Joint("leg-front", feet, Layer("leg-front")),
            Joint(
                "torso", feet,
                Joint("arm-back", torso, Layer("arm-back")),
                Layer("torso"),
                Joint("head", torso, [.. Face("head"), Joint("mouth", head, Face("mouth")), Joint("eyes", head, Face("eyes")), Layer("hat")]),
                Joint("gun", torso, Layer("gun")),
                Joint("arm-front", torso, Layer("arm-front"))),
        }.Sized(0, 0).Asleep();
        var portrait = new HeroPortrait { Layers = layers, Figure = figure };
        _ = new RectNode("Portrait") { portrait, figure }.Sized(0, 0).Scaled(hero.Detail);
        return portrait;

        RectNode Joint(string part, Vector2 carrier, params IEnumerable<RectNode> load)
        {
            var joint = new RectNode(part) { load }.Sized(0, 0);
            joint.AnchoredPosition = (hero[part].Pivot - carrier) * new Vector2(1, -1);
            return joint;
        }

        RectNode Layer(string part) => new("Layer") { (layers[part] = new Image { IsRayCastTarget = false }) };

        IEnumerable<RectNode> Face(string part) => hero[part].Sprites.Select(static layer =>
        {
            var node = new RectNode("Layer") { new Image { IsRayCastTarget = false } };
            HeroPortrait.Show(node.Need<Image>(), layer.Sprite);
            return node;
        });
    }
}
