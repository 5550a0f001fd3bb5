namespace Zorvel.Framework.States;

/// <summary>A state that has data for its successor when a transition leaves it.</summary>
public interface IPayloadStateDataSource
{
    IPayloadStateData GetPayloadData();
}
