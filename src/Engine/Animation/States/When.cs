namespace Engine;

/// <summary>The conditions of an animator's transitions; the parameters they name exist by being named.</summary>
public static class When
{
    /// <summary>The state's clip has come to its end.</summary>
    public static Condition Over => Past(1);

    public static Condition Is(string name) => new(ConditionKind.True, name);

    public static Condition Not(string name) => new(ConditionKind.False, name);

    /// <summary>A trigger was set; the transition uses it up.</summary>
    public static Condition Triggered(string name) => new(ConditionKind.Triggered, name);

    public static Condition Equal(string name, int value) => new(ConditionKind.Equal, name, value);

    public static Condition Above(string name, float value) => new(ConditionKind.Above, name, value);

    public static Condition Below(string name, float value) => new(ConditionKind.Below, name, value);

    /// <summary>A part of the state's clip has been played.</summary>
    public static Condition Past(float part) => new(ConditionKind.Passed, "", part);
}
