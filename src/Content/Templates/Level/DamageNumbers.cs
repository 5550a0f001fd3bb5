/*
 * Builds the template of one damage number and the panel of a battle that uses it: Panel hands the
 * method Number to DamageNumbersUI as a template.
 */
using Zorvel.Content.Ui;
using Zorvel.Ui.Battle;

namespace Zorvel.Content.Templates.Level;

/// <summary>The numbers that jump out of hurt enemies.</summary>
[Catalog]
public static class DamageNumbers
{
    private static readonly Color Yellow = Color.Hex("#FFD53D");
    private static readonly Color Hot = Color.Hex("#FF8A2E");

    public static Node Number(World world)
    {
        // Needed twice, as a child of the node and as the Text of DamageNumberTemplate, which also
        // gets the usual and the critical colour.
        var text = new Label(Kit.Of(world).TitleFont)
        {
            Size = 58, Wraps = false, Alignment = Anchor.Middle, OutlineColor = Color.Hex(Kit.Plum), Dances = true, IsRayCastTarget = false,
        };
        return new RectNode { text, new DamageNumberTemplate { Text = text, DefaultColor = Yellow, CriticalColor = Hot } }.Sized(260, 80);
    }

    /// <summary>All numbers of a battle, for its canvas.</summary>
    public static RectNode Panel(World world) =>
        new RectNode("Damage numbers") { new DamageNumbersUI { NumberTemplate = world.Assets.Template(Number) } }.Filling();
}
