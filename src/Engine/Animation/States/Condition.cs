namespace Engine;

/// <summary>What must hold before an animator changes to another state; made by <see cref="When"/>.</summary>
public readonly record struct Condition
{
    internal Condition(ConditionKind kind, string parameter = "", float value = 0) =>
        (Kind, Parameter, Id, Value) = (kind, parameter, Animator.Id(parameter), value);

    internal ConditionKind Kind { get; }
    internal string Parameter { get; }
    internal int Id { get; }
    internal float Value { get; }
}
