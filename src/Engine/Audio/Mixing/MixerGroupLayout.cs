namespace Engine;

/// <summary>One group of a mixer as the game wants it. A group stands after the one it is part of.</summary>
/// <param name="Path">Such as "Master/Effects/Steps".</param>
/// <param name="Volume">The name under which its volume in decibels can be read and set.</param>
/// <param name="Lowpass">The name of its low-pass cutoff in hertz; a group without one has no filter.</param>
public sealed record MixerGroupLayout(string Path, string? Volume = null, string? Lowpass = null);
