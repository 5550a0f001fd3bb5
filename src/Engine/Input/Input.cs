using System.Numerics;

namespace Engine;

/// <summary>Keys and the primary pointer as they are in this frame.</summary>
public sealed class Input
{
    private InputState _now = new();
    private InputState _before = new();

    /// <summary>Where the state comes from: the window of a played game, a script in all others.</summary>
    public IInputSource Source { get; set; } = new ScriptedInput();

    /// <summary>Whether more than one finger counts. The pointer is always the first one.</summary>
    public bool MultiTouch { get; set; }

    /// <summary>In pixels from the lower left corner.</summary>
    public Vector2 PointerPosition => _now.Pointer;

    /// <summary>The left button or the first finger is down.</summary>
    public bool IsPressed => _now.IsPressed;

    public bool WentDown => _now.IsPressed && !_before.IsPressed;

    public bool WentUp => !_now.IsPressed && _before.IsPressed;

    /// <summary>How far the mouse wheel turned in this frame, in notches.</summary>
    public float Wheel => _now.Wheel;

    /// <summary>What was typed in this frame.</summary>
    public IReadOnlyList<char> Typed => _now.Typed;

    /// <summary>The field that gets what is typed; keys with a meaning of their own should rest meanwhile.</summary>
    public TextField? EditedField { get; internal set; }

    /// <summary>Letters and digits have the code of their small character; the others are in <see cref="Keys"/>.</summary>
    public bool IsKeyDown(int key) => _now.Keys.Contains(key);

    public bool KeyWentDown(int key) => _now.Keys.Contains(key) && !_before.Keys.Contains(key);

    public bool KeyWentUp(int key) => !_now.Keys.Contains(key) && _before.Keys.Contains(key);

    internal void NextFrame()
    {
        (_now, _before) = (_before, _now);
        _now.Clear();
        Source.Read(_now);
    }
}

/// <summary>Tells once a frame what the player does.</summary>
public interface IInputSource
{
    /// <summary>Sets everything; keys, typed characters and wheel come empty.</summary>
    void Read(InputState state);
}

/// <summary>What the player's hands do at one moment; sources fill it in.</summary>
public sealed class InputState
{
    /// <summary>In pixels from the lower left corner.</summary>
    public Vector2 Pointer { get; set; }

    public bool IsPressed { get; set; }

    public float Wheel { get; set; }

    /// <summary>Codes of the keys that are down.</summary>
    public List<int> Keys { get; } = [];

    /// <summary>Characters that were typed since the last frame, and a <see cref="Engine.Keys.Backspace"/> for each that was taken back.</summary>
    public List<char> Typed { get; } = [];

    internal void Clear()
    {
        Wheel = 0;
        Keys.Clear();
        Typed.Clear();
    }
}

/// <summary>Codes of keys that write no character.</summary>
public static class Keys
{
    public const int Backspace = 8;
    public const int Tab = 9;
    public const int Enter = 13;
    public const int Escape = 27;
    public const int Space = 32;
    public const int Delete = 127;
    public const int Up = 273;
    public const int Down = 274;
    public const int Right = 275;
    public const int Left = 276;
    public const int Home = 278;
    public const int End = 279;
}
