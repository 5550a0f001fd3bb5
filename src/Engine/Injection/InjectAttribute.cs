namespace Engine;

/// <summary>
/// Marks what the container fills: a field, an operation (by custom named <c>Construct</c>) that it calls
/// with services once the fields are set, or the constructor to use where a class has several.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Method | AttributeTargets.Constructor)]
public sealed class InjectAttribute : Attribute
{
    /// <summary>The field stays as it is when nobody bound its type. Parameters say the same by a default value.</summary>
    public bool Optional { get; init; }
}

/// <summary>A service whose <see cref="Initialize"/> the container calls once, when all of its scope is bound and created.</summary>
public interface IInitializable
{
    void Initialize();
}
