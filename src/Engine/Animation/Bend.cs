namespace Engine;

/// <summary>
/// How a joint differs from its drawing at rest: turned by degrees, moved, squashed (flatter and wider by that part;
/// below 0 stretched). In a pose, a number is a turn and three numbers are a turn and a move.
/// </summary>
public readonly record struct Bend(float Turn = 0, float X = 0, float Y = 0, float Squash = 0)
{
    public static implicit operator Bend(float turn) => new(turn);

    public static implicit operator Bend((float Turn, float X, float Y) bend) => new(bend.Turn, bend.X, bend.Y);

    public static Bend operator +(Bend one, Bend other) =>
        new(one.Turn + other.Turn, one.X + other.X, one.Y + other.Y, one.Squash + other.Squash);

    public static Bend operator *(Bend bend, float strength) =>
        new(bend.Turn * strength, bend.X * strength, bend.Y * strength, bend.Squash * strength);
}
