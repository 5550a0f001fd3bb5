namespace Engine;

/// <summary>A component that the game's animation moves on in each frame.</summary>
internal interface IAnimated
{
    /// <summary>Whether it goes on while the game is paused.</summary>
    bool IsRealTime => false;

    void Advance(float seconds);
}
