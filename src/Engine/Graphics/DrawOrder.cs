using System.Numerics;

namespace Engine;

/// <summary>Walks through the tree of objects and brings what is to be seen into its order from back to front.</summary>
internal sealed class DrawOrder
{
    private readonly List<DrawUnit> _units = [];
    private readonly List<Surroundings> _surroundings = [];
    private int _unitCount;

    /// <summary>Writes everything visible in these scenes into the list.</summary>
    public void Draw(World world, DrawList list)
    {
        _unitCount = 0;
        _surroundings.Clear();
        _surroundings.Add(default);

        var outermost = NewUnit(null);
        VisitScene(world.Scenes.Forever, outermost);
        for (var i = 0; i < world.Scenes.All.Count; i++)
            VisitScene(world.Scenes.All[i], outermost);
        Draw(outermost, list, world.Log);
    }

    private void VisitScene(Scene scene, DrawUnit outermost)
    {
        foreach (var root in scene.RootList)
            Visit(root, outermost, 0);
    }

    private void Visit(Node node, DrawUnit unit, int surroundings)
    {
        if (!node.IsActive)
            return;
        var components = node.ComponentList;
        foreach (var component in components)
        {
            if (component.Enabled)
                Enter(component, ref unit, ref surroundings);
        }
        foreach (var component in components)
        {
            if (!component.Enabled)
                continue;
            if (component is IDrawable drawable)
                unit.Add(drawable.Order, new DrawItem(drawable, null, surroundings));
            else if (component is SpriteMask mask)
                unit.Masks.Add(mask);
        }
        foreach (var child in node.ChildList)
            Visit(child, unit, surroundings);
    }

    /// <summary>Changes what holds for the component's node and all below it.</summary>
    private void Enter(Component component, ref DrawUnit unit, ref int surroundings)
    {
        if (component is ISortingGroup group)
        {
            if (group.StandsAlone)
            {
                unit = _units[0];
                surroundings = 0;
            }
            var inner = NewUnit(unit);
            unit.Add(group.Order, new DrawItem(null, inner, surroundings));
            unit = inner;
        }
        if (component is IClip clip)
        {
            var outer = _surroundings[surroundings];
            var area = outer.Clip is { } around ? around.Intersect(clip.Area) : clip.Area;
            surroundings = AddSurroundings(outer with { Clip = area });
        }
        if (component is ISmoothed { DrawnShift: { IsIdentity: false } shift })
            surroundings = AddSurroundings(_surroundings[surroundings] with { Shift = shift });
    }

    private int AddSurroundings(Surroundings surroundings)
    {
        _surroundings.Add(surroundings);
        return _surroundings.Count - 1;
    }

    private DrawUnit NewUnit(DrawUnit? outer)
    {
        if (_unitCount == _units.Count)
            _units.Add(new DrawUnit());
        var unit = _units[_unitCount++];
        unit.Reset(outer);
        return unit;
    }

    private void Draw(DrawUnit unit, DrawList list, EngineLog log)
    {
        var items = unit.Items;
        var masks = unit.NearestMasks;
        var surroundings = -1;
        foreach (var place in unit.Sort())
        {
            ref readonly var item = ref items[place];
            if (item.Unit != null)
            {
                Draw(item.Unit, list, log);
                surroundings = -1;
                continue;
            }
            if (item.Surroundings != surroundings)
            {
                surroundings = item.Surroundings;
                (list.Clip, list.Shift) = _surroundings[surroundings];
                list.Masks = masks;
            }
            try
            {
                item.Drawable!.Draw(list);
            }
            catch (Exception error)
            {
                log.Error($"{item.Drawable} cannot be drawn", error);
            }
        }
    }

    private readonly record struct Surroundings(Bounds? Clip, Matrix3x2? Shift);
}
