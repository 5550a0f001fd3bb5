namespace Engine;

/// <summary>The part of a picture that is shown, from 0 to 1, and where it begins.</summary>
public readonly record struct Fill(float Amount, FillFrom From = FillFrom.Left);

public enum FillFrom
{
    Left,
    Right,
    Bottom,
    Top,

    /// <summary>Around the centre, from the top, as a clock's hand goes.</summary>
    Clockwise,

    /// <summary>Around the centre, from the top, against the clock.</summary>
    CounterClockwise,
}
