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
