namespace Engine;

/// <summary>A component that knows how large its rectangle should be.</summary>
public interface IMeasured
{
    bool IsActiveAndEnabled { get; }

    /// <summary>Axis 0 is the width; the height, axis 1, is asked for when the width is fixed.</summary>
    float PreferredSize(int axis);
}
