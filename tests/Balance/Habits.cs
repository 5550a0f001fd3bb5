namespace Zorvel.Balance;

/// <summary>What a player makes use of besides his tower and his aim.</summary>
[Flags]
public enum Habits
{
    None = 0,
    Boosters = 1,

    /// <summary>He wears the best he has, sells the rest, raises the slots, and spends half of his gems at the portal.</summary>
    Equipment = 2,
    Workshop = 4,
    Bosses = 8,

    /// <summary>He takes every other jump that is offered.</summary>
    Checkpoints = 16,
    All = Boosters | Equipment | Workshop | Bosses | Checkpoints,
}
