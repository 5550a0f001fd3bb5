namespace Engine;

/// <summary>
/// Marks a static class of the content whose functions are assets. One that makes a node is a template, found as
/// "CLASS/FUNCTION", or, if it also takes a name, a family of them, found as "CLASS/FUNCTION/NAME". One that makes several
/// nodes is a scene, found by its own name.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CatalogAttribute : Attribute;
