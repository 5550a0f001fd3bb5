using Raylib_cs;

namespace Engine;

/// <summary>Mouse and keyboard of the game's window.</summary>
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

    public void Read(InputState state)
    {
        var mouse = Raylib.GetMousePosition();
        state.Pointer = mouse with { Y = Raylib.GetScreenHeight() - mouse.Y };
        state.IsPressed = Raylib.IsMouseButtonDown(MouseButton.Left);
        state.Wheel = Raylib.GetMouseWheelMove();
        foreach (var (key, code) in Codes)
        {
            if (Raylib.IsKeyDown(key))
                state.Keys.Add(code);
        }
        for (var typed = Raylib.GetCharPressed(); typed > 0; typed = Raylib.GetCharPressed())
        {
            if (typed <= char.MaxValue)
                state.Typed.Add((char)typed);
        }
    }
}
