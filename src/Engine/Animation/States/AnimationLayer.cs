using System.Collections;

namespace Engine;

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
