using System.Numerics;

namespace Engine;

/// <summary>A component that moves its node in physics steps; the node is drawn where it would be between them.</summary>
public interface ISmoothed
{
    /// <summary>From the place that code reads to the one that is shown, in the world.</summary>
    Matrix3x2 DrawnShift { get; }
}
