namespace Engine;

/// <summary>A component that the game's animation moves on in each frame.</summary>
internal interface IAnimated
{
    void Advance(float seconds);
}
