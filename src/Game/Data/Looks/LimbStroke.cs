using System.Numerics;

namespace Zorvel.Data;

/// <summary>What one part does in an attack: its turn when wound up, and its turn and shift at the blow.</summary>
public sealed record LimbStroke(string Part, float WindUp, float Blow, Vector2 Shift);
