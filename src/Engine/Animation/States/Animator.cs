namespace Engine;

/// <summary>
/// Moves an object tree by the states of a controller. What a clip no longer changes returns to its rest once and is
/// then left alone. Deactivated, it forgets its states and parameters. Parameters that the controller lacks are ignored.
/// </summary>
public sealed class Animator : Component, IAnimated
{
    /// <summary>So that a figure's last clip does not make its table grow in the middle of a battle.</summary>
    private const int UsualChannels = 64;

    private readonly Dictionary<int, float> _parameters = [];
    private LayerPlay[]? _layers;
    private Puppet? _puppet;
    private AnimationController? _controller;

    /// <summary>When a state has been left for good, with its name.</summary>
    public event Action<string>? StateLeft;

    public AnimationController? Controller
    {
        get => _controller;
        set
        {
            _controller = value;
            Reset();
        }
    }

    /// <summary>0 freezes it.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The state of the first layer; while it changes to another one, still the old one.</summary>
    public string State => Layers.Length == 0 ? "" : Layers[0].State;

    public bool IsInTransition => Layers.Length > 0 && Layers[0].IsFading;

    internal Puppet Puppet => _puppet ??= new Puppet(Node, UsualChannels);

    private LayerPlay[] Layers =>
        _layers ??= _controller == null ? [] : [.. _controller.Layers.Select(layer => new LayerPlay(this, layer))];

    /// <summary>The number by which a parameter can be set instead of its name.</summary>
    public static int Id(string parameter)
    {
        var hash = 2166136261;
        foreach (var letter in parameter)
            hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }

    public float GetFloat(string parameter) => GetFloat(Id(parameter));

    public float GetFloat(int parameter) => _parameters.GetValueOrDefault(parameter);

    public int GetInteger(string parameter) => (int)GetFloat(parameter);

    public bool GetBool(string parameter) => GetFloat(parameter) != 0;

    public void SetFloat(string parameter, float value) => SetFloat(Id(parameter), value);

    public void SetFloat(int parameter, float value)
    {
        if (_parameters.ContainsKey(parameter))
            _parameters[parameter] = value;
    }

    public void SetInteger(string parameter, int value) => SetFloat(parameter, value);

    public void SetInteger(int parameter, int value) => SetFloat(parameter, value);

    public void SetBool(string parameter, bool value) => SetFloat(parameter, value ? 1 : 0);

    public void SetBool(int parameter, bool value) => SetFloat(parameter, value ? 1 : 0);

    public void SetTrigger(string parameter) => SetFloat(parameter, 1);

    public void SetTrigger(int parameter) => SetFloat(parameter, 1);

    /// <summary>The number of a layer; −1 if there is none of the name.</summary>
    public int LayerIndex(string layer) => Array.FindIndex(Layers, known => known.Name == layer);

    public float GetLayerWeight(int layer) => IsLayer(layer) ? Layers[layer].Weight : 0;

    public void SetLayerWeight(string layer, float weight) => SetLayerWeight(LayerIndex(layer), weight);

    public void SetLayerWeight(int layer, float weight)
    {
        if (IsLayer(layer))
            Layers[layer].Weight = Math.Clamp(weight, 0, 1);
    }

    /// <summary>Starts a state at once, from its beginning or a part of its clip.</summary>
    public void Play(string state, int layer = 0, float at = 0)
    {
        if (IsLayer(layer))
            Layers[layer].Play(state, 0, at);
    }

    /// <summary>Blends into a state, for a part of the length of the present one.</summary>
    public void CrossFade(string state, float part, int layer = 0)
    {
        if (IsLayer(layer))
            Layers[layer].FadeByPart(state, part);
    }

    /// <summary>Plays on and shows the result; with 0 seconds, what was set takes effect now.</summary>
    public void Evaluate(float seconds)
    {
        foreach (var layer in Layers)
            layer.Advance(seconds * Speed);
        foreach (var layer in Layers)
            layer.Mix(Puppet);
        Puppet.Show(returnToRest: true);
    }

    void IAnimated.Advance(float seconds) => Evaluate(seconds);

    protected override void OnEnable()
    {
        World.Animations.Add(this);
        Evaluate(0);
    }

    protected override void OnDisable()
    {
        World.Animations.Remove(this);
        Reset();
    }

    internal bool Meets(Condition[] conditions, double time)
    {
        foreach (var condition in conditions)
        {
            if (!Meets(condition, time))
                return false;
        }
        foreach (var condition in conditions)
        {
            if (condition.Kind == ConditionKind.Triggered)
                SetFloat(condition.Id, 0);
        }
        return true;
    }

    internal void Leave(AnimationState state) => StateLeft?.Invoke(state.Name);

    private bool Meets(Condition condition, double time) => condition.Kind switch
    {
        ConditionKind.True or ConditionKind.Triggered => GetFloat(condition.Id) != 0,
        ConditionKind.False => GetFloat(condition.Id) == 0,
        ConditionKind.Equal => GetFloat(condition.Id) == condition.Value,
        ConditionKind.Above => GetFloat(condition.Id) > condition.Value,
        ConditionKind.Below => GetFloat(condition.Id) < condition.Value,
        _ => time >= condition.Value,
    };

    private bool IsLayer(int layer) => layer >= 0 && layer < Layers.Length;

    private void Reset()
    {
        _layers = null;
        _parameters.Clear();
        if (_controller == null)
            return;
        foreach (var (id, value) in _controller.Parameters)
            _parameters[id] = value;
    }
}
