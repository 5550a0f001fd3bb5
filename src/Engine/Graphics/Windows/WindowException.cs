namespace Engine;

/// <summary>No window can be opened here; the message says to the player what is missing.</summary>
public sealed class WindowException(string message) : Exception(message);
