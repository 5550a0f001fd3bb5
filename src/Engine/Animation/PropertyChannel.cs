/*
 * Ties one property of one component to the vectors in which animation values are mixed. The
 * constructor binds the setter and reads the present value as the rest. Floats and colors travel
 * in the vector itself; other types cannot be blended, so the vector's X holds an index into a
 * list of things that Learn extends.
 */
using System.Numerics;

namespace Engine;

internal sealed class PropertyChannel<TComponent, TValue> : Channel where TComponent : Component
{
    private readonly TComponent _component;
    private readonly Action<TComponent, TValue> _set;
    private readonly List<TValue> _things = [];
    private readonly Vector4 _rest;

    public PropertyChannel(TComponent component, string name) : base(isStep: !IsBlended)
    {
        _component = component;
        var property = typeof(TComponent).GetProperty(name, typeof(TValue));
        if (property?.SetMethod == null || property.GetMethod == null)
            throw new ArgumentException($"{typeof(TComponent).Name} has no {typeof(TValue).Name} named {name} to animate.");
        _set = property.SetMethod.CreateDelegate<Action<TComponent, TValue>>();
        var rest = property.GetMethod.CreateDelegate<Func<TComponent, TValue>>()(component);
        // Must come first: index 0 then means the rest value, which is why such types rest at a
        // zero vector below.
        _things.Add(rest);
        _rest = rest switch
        {
            float number => new Vector4(number),
            Color color => color.AsVector(),
            _ => Vector4.Zero,
        };
    }

    protected override Vector4 Rest => _rest;

    private static bool IsBlended => typeof(TValue) == typeof(float) || typeof(TValue) == typeof(Color);

    /// <summary>
    /// Returns the offset that the puppet adds to the track's values. If a first aspect brings 3
    /// things, it gets 1 and its thing 2 is found at 3; the next aspect gets 4.
    /// </summary>
    public override int Learn(Aspect aspect)
    {
        if (IsBlended)
            return 0;
        var first = _things.Count;
        _things.AddRange(((PropertyAspect<TComponent, TValue>)aspect).Things);
        return first;
    }

    protected override void Write(Vector4 value) => _set(_component, ToValue(value));

    private TValue ToValue(Vector4 value)
    {
        if (typeof(TValue) == typeof(float))
            return (TValue)(object)value.X;
        if (typeof(TValue) == typeof(Color))
            return (TValue)(object)new Color(value.X, value.Y, value.Z, value.W);
        return _things[(int)value.X];
    }
}
