/*
 * Tap and Drag let Find choose a node that listens for the pointer, and fall back on a random
 * point if there is none. They only return the line, with the node's name as a remark; the caller
 * has to carry it out. All chance comes from the Random passed in, so the order of draws is part
 * of what a seed repeats.
 */
using System.Numerics;

namespace Zorvel.Playtest.Monkeys;

/// <summary>Thinks up taps and drags, as lines of a script. What has seldom been touched is the likeliest.</summary>
internal sealed class Fingers(Sitting sitting, Random random)
{
    private const int LongestDrag = 700;

    private readonly Dictionary<string, int> _touches = [];

    private World World => sitting.World;

    public string TapAnywhere() => $"tap {Write(Anywhere())}";

    public string Tap() => Find<IPointerClick>() is var (name, point) ? $"tap {Write(point)}  # {name}" : TapAnywhere();

    public string Drag()
    {
        var (name, from) = (random.Next(2) == 0 ? Find<IPointerDrag>() : Find<IPointerDown>()) ?? ("anywhere", Anywhere());
        // Each axis gets -700 to 699, so a drag may well end outside the picture.
        var way = new Vector2(random.Next(-LongestDrag, LongestDrag), random.Next(-LongestDrag, LongestDrag));
        return $"drag {Write(from)} to {Write(from + way)}  # {name}";
    }

    private Vector2 Anywhere() => Share() * World.Screen.PictureUnits;

    private Vector2 Share() => new(random.NextSingle(), random.NextSingle());

    /// <summary>Something that listens so, and a point of the picture at which nothing covers it.</summary>
    private (string Name, Vector2 Point)? Find<T>() where T : class
    {
        if (World.Cameras.Main is not { } camera)
            return null;
        var listeners = World.Scenes.FindAll<T>(includeInactive: false).Cast<Component>().Select(static listener => listener.Node).OfType<RectNode>();
        // The smallest key comes first. A node touched 8 times has its key multiplied by 3, so it
        // precedes an untouched one in 1 of 4 cases: seldom, but never ruled out.
        foreach (var node in listeners.OrderBy(node => -Math.Log(random.NextDouble()) * Math.Sqrt(1 + _touches.GetValueOrDefault(node.Name))))
        {
            var point = node.WorldBounds.Min + Share() * node.WorldBounds.Size;
            // The point must be in view, and what the pointer hits there must lead back to this
            // very node. A covered node is passed over without counting as touched.
            if (!camera.View.Contains(point) || World.PointerEvents.Find(point)?.GetInParents<T>() is not Component hit || hit.Node != node)
                continue;
            // Counted by name, so nodes that share a name share a count.
            _touches[node.Name] = _touches.GetValueOrDefault(node.Name) + 1;
            var units = (camera.WorldToScreen(point) - World.Screen.Picture.Min) / World.Screen.PixelsPerUnit;
            // The script counts y from the opposite edge, so it is turned round here.
            return (node.Name, units with { Y = World.Screen.PictureUnits.Y - units.Y });
        }
        return null;
    }

    private static string Write(Vector2 point) => $"{(int)point.X} {(int)point.Y}";
}
