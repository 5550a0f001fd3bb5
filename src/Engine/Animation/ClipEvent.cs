namespace Engine;

/// <summary>Calls an operation at a part of the clip's length.</summary>
internal sealed record ClipEvent(float At, string Operation, object? Argument);
