namespace Zorvel.Gameplay.Enemies;

/// <summary>How one child jumps out of a dead enemy.</summary>
public sealed record SpawnPointDescription(Node EndPosition, float JumpPower, float JumpDuration, Easing JumpCurve);
