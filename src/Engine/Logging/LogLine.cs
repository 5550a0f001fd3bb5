/*
 * Pairs a text with its channel; lines with equal values compare equal.
 */
namespace Engine;

public readonly record struct LogLine(LogChannel Channel, string Text);
