namespace Engine;

/// <summary>
/// Marks a static class of the content whose functions are assets. One that makes a node is a template, found as
/// "CLASS/FUNCTION"; one that makes several is a scene, found by its own name. One that also takes a name
/// is a family of templates, each found as "CLASS/FUNCTION/NAME".
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CatalogAttribute : Attribute;
