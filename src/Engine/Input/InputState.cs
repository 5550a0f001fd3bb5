using System.Numerics;

namespace Engine;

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
