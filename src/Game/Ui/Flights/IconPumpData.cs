namespace Zorvel.Ui.Flights;

/// <summary>How an icon jumps when something arrives at it.</summary>
/// <param name="PumpStrength">The size at the top of the jump.</param>
public readonly record struct IconPumpData(float InPumpDuration, float OutPumpDuration, float PumpStrength);
