namespace Zorvel.Framework.States;

/// <summary>A state that is entered without data.</summary>
public interface IState
{
    Task Enter();
}
