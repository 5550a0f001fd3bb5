using System.Collections;

namespace Engine;

/// <summary>The layers, states and transitions of a kind of figure; any number of animators can share it.</summary>
public sealed class AnimationController : IEnumerable<AnimationLayer>
{
    private readonly List<AnimationLayer> _layers = [];
    private Dictionary<int, float>? _parameters;

    /// <summary>By identifier, with their values at the start.</summary>
    internal IReadOnlyDictionary<int, float> Parameters => _parameters ??= FindParameters();

    internal IReadOnlyList<AnimationLayer> Layers => _layers;

    public void Add(AnimationLayer layer) => _layers.Add(layer);

    public IEnumerator<AnimationLayer> GetEnumerator() => _layers.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Several games may ask at once; each gets a whole answer.</summary>
    private Dictionary<int, float> FindParameters()
    {
        var parameters = new Dictionary<int, float>();
        foreach (var layer in _layers)
        {
            foreach (var condition in layer.AnyTransitions.Concat(layer.SelectMany(state => state.Transitions))
                         .SelectMany(transition => transition.Conditions))
                parameters.TryAdd(condition.Id, 0);
        }
        foreach (var pace in _layers.SelectMany(layer => layer).Select(state => state.PaceParameter).OfType<string>())
            parameters[Animator.Id(pace)] = 1;
        return parameters;
    }
}

/// <summary>States of which one plays at a time, the first one first. Later layers lie over earlier ones.</summary>
public sealed class AnimationLayer(string name, float weight = 1) : IEnumerable<AnimationState>
{
    private readonly List<AnimationState> _states = [];

    public string Name => name;

    public float Weight => weight;

    internal List<Transition> AnyTransitions { get; } = [];

    public void Add(AnimationState state) => _states.Add(state);

    /// <summary>Changes to a state from whatever other one plays, when all conditions hold.</summary>
    public AnimationLayer FromAny(string state, float fade, params Condition[] when)
    {
        AnyTransitions.Add(new Transition(state, fade, when));
        return this;
    }

    public IEnumerator<AnimationState> GetEnumerator() => _states.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal AnimationState First => _states[0];

    internal AnimationState? Find(string state)
    {
        foreach (var known in _states)
        {
            if (known.Name == state)
                return known;
        }
        return null;
    }
}

/// <summary>A state of an animator: a clip, or none for standing at rest, and the ways out of it.</summary>
public sealed class AnimationState(string name, Clip? clip = null)
{
    public string Name => name;

    public Clip? Clip => clip;

    internal float Pace { get; private set; } = 1;
    internal string? PaceParameter { get; private set; }
    internal List<Transition> Transitions { get; } = [];

    /// <summary>Multiplies the state's speed by a number, and by a float parameter if one is named.</summary>
    public AnimationState Paced(string? parameter, float pace = 1)
    {
        (PaceParameter, Pace) = (parameter, pace);
        return this;
    }

    /// <summary>Changes to another state when all conditions hold, blending for some seconds.</summary>
    public AnimationState To(string state, float fade, params Condition[] when)
    {
        Transitions.Add(new Transition(state, fade, when));
        return this;
    }
}

internal sealed record Transition(string To, float Seconds, Condition[] Conditions)
{
    /// <summary>Happens once each time, so it may also start a state again.</summary>
    public bool HasTrigger { get; } = Conditions.Any(condition => condition.Kind == ConditionKind.Triggered);
}

/// <summary>What must hold before an animator changes to another state; made by <see cref="When"/>.</summary>
public readonly record struct Condition
{
    internal Condition(ConditionKind kind, string parameter = "", float value = 0) =>
        (Kind, Parameter, Id, Value) = (kind, parameter, Animator.Id(parameter), value);

    internal ConditionKind Kind { get; }
    internal string Parameter { get; }
    internal int Id { get; }
    internal float Value { get; }
}

internal enum ConditionKind
{
    True,
    False,
    Triggered,
    Equal,
    Above,
    Below,
    Passed,
}

/// <summary>The conditions of an animator's transitions; the parameters they name exist by being named.</summary>
public static class When
{
    /// <summary>The state's clip has come to its end.</summary>
    public static Condition Over => Past(1);

    public static Condition Is(string name) => new(ConditionKind.True, name);

    public static Condition Not(string name) => new(ConditionKind.False, name);

    /// <summary>A trigger was set; the transition uses it up.</summary>
    public static Condition Triggered(string name) => new(ConditionKind.Triggered, name);

    public static Condition Equal(string name, int value) => new(ConditionKind.Equal, name, value);

    public static Condition Above(string name, float value) => new(ConditionKind.Above, name, value);

    public static Condition Below(string name, float value) => new(ConditionKind.Below, name, value);

    /// <summary>A part of the state's clip has been played.</summary>
    public static Condition Past(float part) => new(ConditionKind.Passed, "", part);
}
