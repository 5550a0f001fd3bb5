namespace Zorvel.Framework.States;

/// <summary>A state that acts at every frame while it is active.</summary>
public interface IUpdatableState
{
    void Update();
}
