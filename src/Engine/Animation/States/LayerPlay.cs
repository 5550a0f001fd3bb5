/*
 * Runs one layer through two reused StatePlay slots, the current state and the incoming one.
 * Advance takes at most one transition, moves the plays on and ends a finished fade; Mix then
 * gives their clips to the puppet without moving them. Play and the transitions both go through
 * Change, and TakeOver swaps the slots.
 */
namespace Engine;

/// <summary>One layer of an animator at work: the state that plays and the one that takes over.</summary>
internal sealed class LayerPlay
{
    private readonly Animator _animator;
    private readonly AnimationLayer _layer;
    private StatePlay _current = new();
    private StatePlay _next = new();
    private float _fadeSeconds;
    private float _fade;

    public LayerPlay(Animator animator, AnimationLayer layer)
    {
        (_animator, _layer) = (animator, layer);
        Weight = layer.Weight;
        Start(_current, layer.First);
    }

    public string Name => _layer.Name;

    public float Weight { get; set; }

    public bool IsFading { get; private set; }

    public string State => _current.State.Name;

    public void Play(string state, float fadeSeconds, float at = 0)
    {
        // An unknown state name changes nothing.
        if (_layer.Find(state) is { } found)
            Change(found, fadeSeconds, at);
    }

    /// <summary>Blends for a part of the present clip's length.</summary>
    public void FadeByPart(string state, float part) => Play(state, part * (_current.Clip?.Clip.Length ?? 0));

    public void Advance(float seconds)
    {
        // Comes first, so that a state just entered already moves in this frame.
        TakeTransition();
        if (IsFading)
        {
            _fade = _fadeSeconds <= 0 ? 1 : _fade + seconds / _fadeSeconds;
            // During a fade only the incoming state posts clip events, and at zero weight neither
            // does.
            _next.Advance(seconds * PaceOf(_next.State), Weight > 0 ? _animator : null);
        }
        _current.Advance(seconds * PaceOf(_current.State), Weight > 0 && !IsFading ? _animator : null);
        if (IsFading && _fade >= 1)
            TakeOver();
    }

    public void Mix(Puppet puppet)
    {
        if (Weight <= 0)
            return;
        if (!IsFading)
        {
            if (_current.Clip != null)
                puppet.Mix(_current.Clip, _current.Part, Weight);
            return;
        }
        if (_current.Clip != null)
            puppet.MixFading(_current.Clip, _current.Part, Weight, _next.Clip, _fade);
        if (_next.Clip != null)
            puppet.Mix(_next.Clip, _next.Part, Weight * _fade);
    }

    private void TakeTransition()
    {
        // In a fade the incoming state's transitions and time count, not the outgoing one's.
        var playing = IsFading ? _next : _current;
        foreach (var transition in _layer.AnyTransitions)
        {
            // Without a trigger, conditions that stay true would restart the playing state at each
            // Advance.
            if ((transition.To != playing.State.Name || transition.HasTrigger) && TryTake(transition, playing))
                return;
        }
        foreach (var transition in playing.State.Transitions)
        {
            if (TryTake(transition, playing))
                return;
        }
    }

    private bool TryTake(Transition transition, StatePlay playing)
    {
        if (!_animator.Meets(transition.Conditions, playing.Time) || _layer.Find(transition.To) is not { } state)
            return false;
        Change(state, transition.Seconds, 0);
        return true;
    }

    private void Change(AnimationState state, float fadeSeconds, float at)
    {
        // Both slots are busy in a fade, so it ends at once and its incoming state becomes the
        // outgoing one.
        if (IsFading)
            TakeOver();
        Start(_next, state, at);
        IsFading = true;
        (_fadeSeconds, _fade) = (fadeSeconds, 0);
        if (fadeSeconds <= 0)
            TakeOver();
    }

    private void TakeOver()
    {
        (_current, _next) = (_next, _current);
        IsFading = false;
        // After the swap _next holds the state just left; its slot waits for the next Start.
        _animator.Leave(_next.State);
    }

    private void Start(StatePlay play, AnimationState state, float at = 0) =>
        play.Begin(state, state.Clip == null ? null : _animator.Puppet.Bind(state.Clip), at);

    /// <summary>
    /// A parameter of 0 holds the state still, as StatePlay ignores steps that are not positive.
    /// </summary>
    private float PaceOf(AnimationState state) =>
        state.Pace * (state.PaceParameter == null ? 1 : _animator.GetFloat(state.PaceParameter));
}
