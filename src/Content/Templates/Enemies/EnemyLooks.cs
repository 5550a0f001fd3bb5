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
    [Groundwork(nameof(WorkOut))]
    public static Node Of(World world, string name) => EnemyArms.Arm(world, FigureOf(world, name));

    /// <summary>Works out the motions of all who live with this one, so that their pictures are asked for together and share their pages.</summary>
    public static Task WorkOut(World world, string name) => BookOf(world).WorkOut(name[..(name.IndexOf('/') + 1)]);

    /// <summary>What is seen of a look, unarmed.</summary>
    public static EnemyFigure FigureOf(World world, string name)
    {
        var (rig, acts) = BookOf(world).Moved(name);
        return new EnemyFigure(world, rig, acts);
    }

    public static IReadOnlyCollection<EnemyLook> All(World world) => BookOf(world).Looks;

    private static Book BookOf(World world) => world.Shared(static world => new Book(world));

    /// <summary>A look's motions are worked out once, and shared by all who wear it.</summary>
    private sealed class Book
    {
        private readonly World _world;
        private readonly Dictionary<string, Lazy<(Rig, AnimationController)>> _moved;
        private readonly Dictionary<string, Task> _work = [];

        public Book(World world)
        {
            _world = world;
            Looks = EnemyLookTable.Read(new ShippedTables(world));
            _moved = Looks.ToDictionary(static look => look.Name, look => new Lazy<(Rig, AnimationController)>(() => Move(look)));
        }

        public List<EnemyLook> Looks { get; }

        public (Rig, AnimationController) Moved(string name) => _moved[name].Value;

        public Task WorkOut(string folder)
        {
            if (!_work.TryGetValue(folder, out var work))
                _work.Add(folder, work = _world.Workers.Run(() => Parallel.ForEach(Looks.Where(look => look.Name.StartsWith(folder, StringComparison.Ordinal)), look => Moved(look.Name))));
            return work;
        }

        private (Rig, AnimationController) Move(EnemyLook look)
        {
            var rig = new Rig(look, _world.Drawings.Find(look.Drawing));
            return (rig, new EnemyActs(rig).Controller());
        }
    }
}
