namespace Engine;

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
