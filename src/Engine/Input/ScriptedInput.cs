using System.Numerics;

namespace Engine;

/// <summary>Hands that do what a script or test tells them; each change is seen in the next frame.</summary>
public sealed class ScriptedInput : IInputSource
{
    private readonly List<int> _keys = [];
    private readonly List<char> _typed = [];
    private float _wheel;

    /// <summary>In pixels from the lower left corner.</summary>
    public Vector2 Pointer { get; set; }

    public bool IsPressed { get; set; }

    /// <summary>Holds a key down; one that writes something also types it.</summary>
    public void PressKey(int key)
    {
        if (!_keys.Contains(key))
            _keys.Add(key);
        if (key is Keys.Backspace or (>= Keys.Space and < Keys.Delete))
            _typed.Add((char)key);
    }

    public void ReleaseKey(int key) => _keys.Remove(key);

    public void Type(string text) => _typed.AddRange(text);

    public void TurnWheel(float notches) => _wheel += notches;

    public void Read(InputState state)
    {
        state.Pointer = Pointer;
        state.IsPressed = IsPressed;
        state.Wheel = _wheel;
        state.Keys.AddRange(_keys);
        state.Typed.AddRange(_typed);
        _wheel = 0;
        _typed.Clear();
    }
}
