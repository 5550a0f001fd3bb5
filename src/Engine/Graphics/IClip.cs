namespace Engine;

/// <summary>A component that cuts off what its node and all below it draw outside an area of the world.</summary>
public interface IClip
{
    Bounds Area { get; }
}
