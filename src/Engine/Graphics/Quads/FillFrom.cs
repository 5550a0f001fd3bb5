namespace Engine;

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
