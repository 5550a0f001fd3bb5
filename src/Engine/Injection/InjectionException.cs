namespace Engine;

/// <summary>A service cannot be made; the message names the way that led to it.</summary>
public sealed class InjectionException(string message) : Exception(message)
{
    internal InjectionException Within(Type type) => new($"{type.Name} → {Message}");
}
