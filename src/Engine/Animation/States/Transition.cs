namespace Engine;

internal sealed record Transition(string To, float Seconds, Condition[] Conditions)
{
    /// <summary>Happens once each time, so it may also start a state again.</summary>
    public bool HasTrigger { get; } = Conditions.Any(condition => condition.Kind == ConditionKind.Triggered);
}
