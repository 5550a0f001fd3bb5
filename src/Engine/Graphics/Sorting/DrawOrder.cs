namespace Engine;

/// <summary>Walks through the tree of objects and brings what is to be seen into its order from back to front.</summary>
internal sealed class DrawOrder
{
    private readonly List<DrawUnit> _units = [];
    private readonly List<Scope> _scopes = [];
    private int _unitCount;

    /// <summary>What was met on the way and writes over the finished picture.</summary>
    public List<IOverlay> Overlays { get; } = [];

    /// <summary>Writes everything visible in these scenes into the list.</summary>
    public void Draw(World world, DrawList list)
    {
        var lastCount = _unitCount;
        _unitCount = 0;
        Overlays.Clear();
        _scopes.Clear();
        _scopes.Add(Scope.Open);

        var outermost = NewUnit(null, 1);
        VisitScene(world.Scenes.Forever, outermost);
        for (var i = 0; i < world.Scenes.All.Count; i++)
            VisitScene(world.Scenes.All[i], outermost);
        for (var unused = _unitCount; unused < lastCount; unused++)
            _units[unused].Reset(null, 1);
        Draw(outermost, list, world.Log);
    }

    private void VisitScene(Scene scene, DrawUnit outermost)
    {
        foreach (var root in scene.RootList)
            Visit(root, outermost, 0);
    }

    private void Visit(Node node, DrawUnit unit, int scope)
    {
        if (!node.IsActive)
            return;
        var components = node.ComponentList;
        foreach (var component in components)
        {
            if (component.Enabled)
                Enter(component, ref unit, ref scope);
            else if (component is ISortingGroup { HidesWhenOff: true })
                return;
        }
        foreach (var component in components)
        {
            if (!component.Enabled)
                continue;
            if (component is IDrawable drawable)
                unit.Add(drawable.Order, new DrawItem(drawable, null, scope));
            else if (component is SpriteMask mask)
                unit.Masks.Add(mask);
            else if (component is IOverlay overlay)
                Overlays.Add(overlay);
        }
        foreach (var child in node.ChildList)
            Visit(child, unit, scope);
    }

    /// <summary>Changes what holds for the component's node and all below it.</summary>
    private void Enter(Component component, ref DrawUnit unit, ref int scope)
    {
        if (component is ISortingGroup group)
        {
            if (group.StandsAlone)
            {
                unit = _units[0];
                scope = 0;
            }
            var inner = NewUnit(unit, group.Alpha);
            unit.Add(group.Order, new DrawItem(null, inner, scope));
            unit = inner;
        }
        if (component is IScope inside)
        {
            _scopes.Add(inside.Within(_scopes[scope]));
            scope = _scopes.Count - 1;
        }
    }

    private DrawUnit NewUnit(DrawUnit? outer, float alpha)
    {
        if (_unitCount == _units.Count)
            _units.Add(new DrawUnit());
        var unit = _units[_unitCount++];
        unit.Reset(outer, alpha);
        return unit;
    }

    private void DrawInner(DrawUnit unit, DrawList list, EngineLog log)
    {
        if (unit.Alpha <= 0)
            return;
        var fades = unit.Alpha < 1 && list.Backdrop != null;
        if (fades)
            list.BeginFade();
        Draw(unit, list, log);
        if (fades)
            list.EndFade(unit.Alpha);
    }

    private void Draw(DrawUnit unit, DrawList list, EngineLog log)
    {
        var items = unit.Items;
        var masks = unit.NearestMasks;
        var at = -1;
        foreach (var place in unit.Sort())
        {
            ref readonly var item = ref items[place];
            if (item.Unit != null)
            {
                DrawInner(item.Unit, list, log);
                at = -1;
                continue;
            }
            if (item.Scope != at)
            {
                at = item.Scope;
                list.Clip = _scopes[at].Clip;
                list.Masks = masks;
            }
            var first = list.Vertices.Length;
            try
            {
                item.Drawable!.Draw(list);
            }
            catch (Exception error)
            {
                log.Error($"{item.Drawable} cannot be drawn", error);
            }
            if (_scopes[at].IsTinted)
                list.Tint(first, _scopes[at]);
        }
    }
}
