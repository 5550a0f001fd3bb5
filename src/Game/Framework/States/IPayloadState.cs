namespace Zorvel.Framework.States;

/// <summary>A state that is entered with data from the one before.</summary>
public interface IPayloadState
{
    Task Enter(IPayloadStateData data);
}
