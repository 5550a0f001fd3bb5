namespace Zorvel.Framework;

/// <summary>The templates of what exists once in the application.</summary>
public sealed class GlobalFactoryConfig
{
    public required Template Camera { get; init; }
    public required Template UIRoot { get; init; }
}
