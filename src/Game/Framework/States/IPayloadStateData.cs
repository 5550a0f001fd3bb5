namespace Zorvel.Framework.States;

/// <summary>Marks what one state hands to the next.</summary>
public interface IPayloadStateData;
