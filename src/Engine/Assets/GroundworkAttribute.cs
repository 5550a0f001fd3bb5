namespace Engine;

/// <summary>
/// Names a function beside a family of templates that takes the same arguments and returns a task. A load of one of the family
/// waits for it before the template is built, so that slow work can be done beside the game's thread.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class GroundworkAttribute(string function) : Attribute
{
    public string Function => function;
}
