namespace Zorvel.Framework.States;

/// <summary>A state that acts at every physics step while it is active.</summary>
public interface IFixedUpdatableState
{
    void FixedUpdate();
}
