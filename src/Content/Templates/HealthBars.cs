using Zorvel.Content.Ui;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Content.Templates;

/// <summary>The small bars that show how much a thing still stands.</summary>
public static class HealthBars
{
    public const string Enemy = "effects/life-danger";
    public const string Crew = "effects/life-go";

    private const float FillStart = -0.47f;

    /// <summary>A bar around its node. It shows itself when its owner is hurt.</summary>
    public static HealthBarView Build(World world, string fill, Node? healEffect = null)
    {
        var main = new Node("Health") { new SpriteView { Sprite = world.Drawings[fill].Whole, Order = 2 } }.At(FillStart, 0);
        var lost = new Node("Lost") { new SpriteView { Sprite = world.Drawings["effects/life-lost"].Whole, Order = 1 } }.At(FillStart, 0);
        var group = new SortingGroup();
        var bar = new HealthBarView { MainColor = main, SecondWhite = lost, SortingGroup = group, HealEffectObject = healEffect };
        _ = new Node("Health bar") { bar, group, new SpriteView { Sprite = world.Drawings["effects/life-frame"].Whole }, lost, main };
        return bar;
    }

    /// <summary>With its number, for those whose health decides a battle.</summary>
    /// <param name="isHigh">There is no room above it, so that the number stands beside it.</param>
    public static HealthBarView BuildWithCounter(World world, string fill, Node? healEffect = null, bool isHigh = false)
    {
        var bar = Build(world, fill, healEffect);
        var number = Kit.Of(world).Title("", 30, out var text, alignment: isHigh ? Anchor.Left : Anchor.Middle).Sized(160, 40);
        bar.Node.Add(new HealthCounter { HealthBarView = bar, HealthText = text });
        bar.Node.Add(new RectNode("Counter") { new Canvas { Order = 3 }, number }.Sized(160, 40).Scaled(Screen.Unit).At(isHigh ? new(1.36f, 0) : new(0, 0.26f)));
        return bar;
    }
}
