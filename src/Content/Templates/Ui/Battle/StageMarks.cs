using Zorvel.Ui.Battle;

namespace Zorvel.Content.Templates;

/// <summary>The marks on the way through a level.</summary>
[Catalog]
public static class StageMarks
{
    private static readonly Color Empty = Color.Hex("#8A86A8");
    private static readonly Material Grey = new() { Greyscale = true };

    public static Node Star(World world) => Mark(world, "star", 72);

    public static Node Chest(World world) => ChestMark(world, 84);

    public static Node LastChest(World world) => ChestMark(world, 112);

    public static Node Boss(World world) => Mark(world, "skull", 108);

    /// <summary>In full colour as long as there is something in it.</summary>
    private static RectNode ChestMark(World world, float size)
    {
        var mark = Mark(world, "chest", size);
        var full = Icon(world, "Prize", "chest").Filling();
        var taken = Icon(world, "Taken", "chest", Grey).Filling();
        taken.Add(Icon(world, "Tick", "check").Sized(size * 0.7f, size * 0.7f).Pinned(Anchor.BottomRight, 12, -10));
        mark.Add(full);
        mark.Add(taken);
        mark.Add(new StageProgressItemUIRewardView { ActiveRoot = full, InactiveRoot = taken });
        return mark;
    }

    private static RectNode Icon(World world, string name, string icon, Material? material = null) => new(name)
    {
        new Image { Sprite = world.Drawings[$"ui/icon-{icon}"].Whole, Material = material, KeepsRatio = true, IsRayCastTarget = false },
    };

    private static RectNode Mark(World world, string icon, float size)
    {
        var sprite = world.Drawings[$"ui/icon-{icon}"].Whole;
        var back = new Image { Sprite = sprite, Color = Empty, Material = Grey, KeepsRatio = true, IsRayCastTarget = false };
        var fill = new Image { Sprite = sprite, FillFrom = FillFrom.Left, KeepsRatio = true, IsRayCastTarget = false };
        return new RectNode
        {
            new StageProgressItemUI { Back = back, FillImage = fill },
            new RectNode("Back") { back }.Filling(),
            new RectNode("Full") { fill }.Filling(),
        }.Sized(size, size);
    }
}
