namespace Engine;

/// <summary>A value between two others; the part may lie a little outside 0 and 1.</summary>
public delegate T Blend<T>(T from, T to, float part);
