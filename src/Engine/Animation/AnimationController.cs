/*
 * Collects layers in the order they are added and derives from their states and transitions which
 * parameters an animator starts with. The parameters are gathered when first asked for and then
 * kept, so all layers have to be added before that.
 */
using System.Collections;

namespace Engine;

/// <summary>The layers, states and transitions of a kind of figure; any number of animators can share it.</summary>
public sealed class AnimationController : IEnumerable<AnimationLayer>
{
    private readonly List<AnimationLayer> _layers = [];
    private readonly Dictionary<int, float> _parameters = [];

    /// <summary>By identifier, with their values at the start.</summary>
    internal IReadOnlyDictionary<int, float> Parameters
    {
        get
        {
            // An empty result counts as not yet searched, so a controller without parameters
            // searches at each call.
            if (_parameters.Count == 0)
                FindParameters();
            return _parameters;
        }
    }

    internal IReadOnlyList<AnimationLayer> Layers => _layers;

    public void Add(AnimationLayer layer) => _layers.Add(layer);

    public IEnumerator<AnimationLayer> GetEnumerator() => _layers.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private void FindParameters()
    {
        foreach (var layer in _layers)
        {
            foreach (var condition in layer.AnyTransitions.Concat(layer.SelectMany(state => state.Transitions))
                         .SelectMany(transition => transition.Conditions))
                _parameters.TryAdd(condition.Id, 0);
        }
        // Runs after the conditions and overwrites their 0: a parameter used both in a condition
        // and as a pace starts at 1.
        foreach (var pace in _layers.SelectMany(layer => layer).Select(state => state.PaceParameter).OfType<string>())
            _parameters[Animator.Id(pace)] = 1;
    }
}
