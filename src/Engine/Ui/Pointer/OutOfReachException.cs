namespace Engine;

/// <summary>A player could not do this now.</summary>
public sealed class OutOfReachException(string message) : Exception(message);
