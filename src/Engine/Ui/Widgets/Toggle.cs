namespace Engine;

/// <summary>Something that a click switches on and off.</summary>
public sealed class Toggle : UiComponent, IPointerClick
{
    private bool _isOn;
    private Node? _mark;
    private Node? _offMark;
    private ToggleGroup? _group;

    /// <summary>Raised when the value becomes another one, by the player or by code.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value)
                return;
            _isOn = value;
            ShowMarks();
            if (value)
                _group?.SwitchOthersOff(this);
            Changed?.Invoke(value);
        }
    }

    /// <summary>Shown while it is on.</summary>
    public Node? Mark
    {
        get => _mark;
        set
        {
            _mark = value;
            ShowMarks();
        }
    }

    /// <summary>Shown while it is off.</summary>
    public Node? OffMark
    {
        get => _offMark;
        set
        {
            _offMark = value;
            ShowMarks();
        }
    }

    /// <summary>Of the toggles of a group one is on; a click does not switch it off.</summary>
    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            _group?.Remove(this);
            _group = value;
            _group?.Add(this);
        }
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (CanvasGroup.LetsReact(Node) && !(_isOn && _group != null))
            IsOn = !_isOn;
    }

    private void ShowMarks()
    {
        _mark?.SetActive(_isOn);
        _offMark?.SetActive(!_isOn);
    }
}

/// <summary>Toggles of which one at most is on.</summary>
public sealed class ToggleGroup
{
    private readonly List<Toggle> _toggles = [];

    internal void Add(Toggle toggle) => _toggles.Add(toggle);

    internal void Remove(Toggle toggle) => _toggles.Remove(toggle);

    internal void SwitchOthersOff(Toggle chosen)
    {
        foreach (var toggle in _toggles.ToArray())
        {
            if (toggle != chosen)
                toggle.IsOn = false;
        }
    }
}
