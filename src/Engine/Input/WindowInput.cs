using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Mouse and keyboard of the game's window. It is polled more often than frames pass, and keeps what it heard for them:
/// each press and each release gets a frame of its own.
/// </summary>
public sealed class WindowInput : IInputSource
{
    private static readonly (KeyboardKey Key, int Code)[] Codes =
    [
        .. from key in Enum.GetValues<KeyboardKey>()
           where key is >= KeyboardKey.Space and <= KeyboardKey.Grave
           select (key, (int)char.ToLowerInvariant((char)key)),
        (KeyboardKey.Backspace, Keys.Backspace),
        (KeyboardKey.Tab, Keys.Tab),
        (KeyboardKey.Enter, Keys.Enter),
        (KeyboardKey.KpEnter, Keys.Enter),
        (KeyboardKey.Escape, Keys.Escape),
        (KeyboardKey.Delete, Keys.Delete),
        (KeyboardKey.Up, Keys.Up),
        (KeyboardKey.Down, Keys.Down),
        (KeyboardKey.Right, Keys.Right),
        (KeyboardKey.Left, Keys.Left),
        (KeyboardKey.Home, Keys.Home),
        (KeyboardKey.End, Keys.End),
    ];

    private readonly Queue<(Vector2 Pointer, bool IsPressed)> _changes = [];
    private readonly InputState _heard = new();
    private readonly Action<Vector2, bool> _notePointer;

    internal WindowInput() => _notePointer = NotePointer;

    public void Read(InputState state)
    {
        var (mouse, isPressed) = _changes.TryDequeue(out var change) ? change : (_heard.Pointer, _heard.IsPressed);
        state.Pointer = mouse with { Y = Raylib.GetRenderHeight() - mouse.Y };
        state.IsPressed = isPressed;
        state.Wheel = _heard.Wheel;
        state.Keys.AddRange(_heard.Keys);
        state.Typed.AddRange(_heard.Typed);
        _heard.Clear();
    }

    internal void Poll()
    {
        QueuedClicks.Peek(_notePointer);
        Raylib.PollInputEvents();
        // A Mac counts in points, which may be several pixels wide.
        NotePointer(Raylib.GetMousePosition() * Raylib.GetRenderWidth() / Math.Max(1, Raylib.GetScreenWidth()), Raylib.IsMouseButtonDown(MouseButton.Left));
        _heard.Wheel += Raylib.GetMouseWheelMove();
        NoteKeys();
    }

    /// <param name="mouse">In pixels from the upper left corner.</param>
    internal void NotePointer(Vector2 mouse, bool isPressed)
    {
        if (isPressed != _heard.IsPressed)
            _changes.Enqueue((mouse, isPressed));
        (_heard.Pointer, _heard.IsPressed) = (mouse, isPressed);
    }

    private void NoteKeys()
    {
        // A key that went down and up again since the last poll is only in this queue.
        var pressed = Raylib.GetKeyPressed();
        do
        {
            NoteKeysDown(also: (KeyboardKey)pressed);
            if (pressed == (int)KeyboardKey.Backspace)
                _heard.Typed.Add((char)Keys.Backspace);
        }
        while ((pressed = Raylib.GetKeyPressed()) > 0);
        for (var typed = Raylib.GetCharPressed(); typed > 0; typed = Raylib.GetCharPressed())
        {
            if (typed <= char.MaxValue)
                _heard.Typed.Add((char)typed);
        }
    }

    private void NoteKeysDown(KeyboardKey also)
    {
        foreach (var (key, code) in Codes)
        {
            if ((key == also || Raylib.IsKeyDown(key)) && !_heard.Keys.Contains(code))
                _heard.Keys.Add(code);
        }
    }
}
