using Zorvel.Config;
using Zorvel.Config.Tables;
using Zorvel.Content.Motions.Enemies;
using Zorvel.Data;

namespace Zorvel.Content.Templates.Enemies;

/// <summary>The looks of all enemies: each is a drawing and a row of the table of looks.</summary>
[Catalog]
public static class EnemyLooks
{
    /// <summary>By world and drawing, such as farm/pig.</summary>
    public static Node Of(World world, string name) => EnemyArms.Arm(world, FigureOf(world, name));

    /// <summary>What is seen of a look, unarmed.</summary>
    public static EnemyFigure FigureOf(World world, string name)
    {
        var (rig, acts) = BookOf(world).Moved(name);
        return new EnemyFigure(world, rig, acts);
    }

    public static IReadOnlyCollection<EnemyLook> All(World world) => BookOf(world).Looks.Values;

    private static Book BookOf(World world) => world.Shared(static world => new Book(world));

    /// <summary>Motions are worked out when a look is first asked for, and shared by all who wear it.</summary>
    private sealed class Book(World world)
    {
        private readonly Dictionary<string, (Rig, AnimationController)> _moved = [];

        public Dictionary<string, EnemyLook> Looks { get; } = EnemyLookTable.Read(new ShippedTables(world)).ToDictionary(look => look.Name);

        public (Rig, AnimationController) Moved(string name)
        {
            if (_moved.TryGetValue(name, out var known))
                return known;
            var look = Looks[name];
            var rig = new Rig(look, world.Drawings[look.Drawing], world.Drawings.Outlines(look.Drawing));
            return _moved[name] = (rig, new EnemyActs(rig).Controller());
        }
    }
}
