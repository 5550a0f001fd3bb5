using Zorvel.Content.Motions.Enemies;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Templates.Enemies;

/// <summary>Makes the skins of a figure from the dyes of its drawing.</summary>
internal static class EnemySkins
{
    public static SkinRandomizer Of(World world, Rig rig, Node figure) =>
        rig.Drawing.Has("motley") ? Motley(world, rig, figure) : Whole(world, rig, figure);

    /// <summary>One skin, for a whole brood.</summary>
    public static EnemyFullSkinConfig Only(World world, string dye) => new([SkinOf(world.Drawings[dye].Parts)]);

    private static RandomFullSkin Whole(World world, Rig rig, Node figure)
    {
        var parts = rig.Parts("").ToList();
        var (usual, other) = (SkinsOf(world, rig.Look.Colours, parts), SkinsOf(world, rig.Look.OtherColours, parts));
        return new RandomFullSkin { SpriteRenderers = ViewsOf(figure, parts), EnemySkinConfigs = [new(Mostly(usual, other)), new(Mostly(other, usual))] };
    }

    /// <summary>Only the body goes by the difficulty; legs and head wear any of the colours.</summary>
    private static RandomBlockingSkin Motley(World world, Rig rig, Node figure)
    {
        var (legs, head) = (rig.Parts("leg-").ToList(), rig.WithLoad("head").ToList());
        var body = rig.Parts("").Except(legs).Except(head).ToList();
        var all = rig.Look.Colours.Concat(rig.Look.OtherColours).ToList();
        var mixed = new EnemyBlockingSkinConfig { EnemyBottomSkins = SkinsOf(world, all, legs), EnemyHeadSkins = SkinsOf(world, all, head) };
        return new RandomBlockingSkin
        {
            BottomSpriteRenderers = ViewsOf(figure, legs), BodySpriteRenderers = ViewsOf(figure, body), HeadSpriteRenderers = ViewsOf(figure, head),
            EnemyBlockingSkinConfigs =
            [
                mixed with { EnemyBodySkins = SkinsOf(world, rig.Look.Colours, body) },
                mixed with { EnemyBodySkins = SkinsOf(world, rig.Look.OtherColours, body) },
            ],
        };
    }

    /// <summary>
    /// A few come in the colours of the other difficulty, so that a crowd is no row of twins. A brood wears the number of its
    /// mother's skin: the first colour has the first two of every kind, however many colours follow.
    /// </summary>
    private static List<CharacterSkin> Mostly(List<CharacterSkin> own, List<CharacterSkin> guests) =>
        [.. own.SelectMany(static skin => Enumerable.Repeat(skin, 2)), .. guests];

    private static List<SpriteView> ViewsOf(Node figure, List<string> parts) =>
        [.. figure.GetAllInChildren<SpriteView>(includeInactive: true).Where(view => parts.Contains(view.Node.Name)).OrderBy(static view => view.Order)];

    private static List<CharacterSkin> SkinsOf(World world, IEnumerable<string> drawings, List<string> parts) =>
        [.. drawings.Select(name => SkinOf(world.Drawings[name].Parts.Where(part => parts.Contains(part.Name))))];

    private static CharacterSkin SkinOf(IEnumerable<DrawingPart> parts) =>
        new([.. parts.SelectMany(static part => part.Sprites).OrderBy(static layer => layer.Order).Select(static layer => layer.Sprite)]);
}
