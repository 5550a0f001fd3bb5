namespace Engine;

/// <summary>Tells once a frame what the player does.</summary>
public interface IInputSource
{
    /// <summary>Sets everything; keys, typed characters and wheel come empty.</summary>
    void Read(InputState state);
}
