namespace Engine;

/// <summary>Turns the part of the time that has passed, 0 to 1, into the part of the way.</summary>
public delegate float Easing(float part);
