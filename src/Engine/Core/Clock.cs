namespace Engine;

/// <summary>Game time in fixed frames and physics steps, real time beside it, and the local date.</summary>
public sealed class Clock(WorldOptions options)
{
    public const float FrameLength = 1f / 60f;
    public const float StepLength = 0.02f;

    // Sixty frames must give exactly fifty steps, whatever the rounding of their sum.
    internal const double Rounding = 1e-7;

    private double _stepDebt;
    private double _time;
    private double _realTime;
    private TimeSpan _shift;

    /// <summary>0 stops the game, above 1 it runs faster. Real time goes on.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>Takes the place of the scale while the game is not stopped, and leaves it as it is.</summary>
    public float? FastForward { get; set; }

    /// <summary>How fast the game really runs.</summary>
    public float Speed => Scale == 0 ? 0 : FastForward ?? Scale;

    public long FrameCount { get; private set; }

    public long StepCount { get; private set; }

    /// <summary>Scaled seconds of this frame; inside a physics step, the length of the step.</summary>
    public float Delta { get; private set; }

    public float RealDelta => FrameLength;

    public float Time => (float)_time;

    internal double ExactTime => _time;

    internal double ExactRealTime => _realTime;

    public float RealTime => (float)_realTime;

    /// <summary>Measured seconds between the last two pictures, for counters that show it.</summary>
    public float MeasuredFrame { get; set; } = FrameLength;

    /// <summary>How far the present frame lies between the last physics step and the next, for smooth drawing.</summary>
    public float StepFraction => (float)Math.Clamp(_stepDebt / StepLength, 0, 1);

    public DateTimeOffset UtcNow =>
        (options.Scripted ? options.ScriptedStart + TimeSpan.FromSeconds(_realTime) : DateTimeOffset.UtcNow) + _shift;

    /// <summary>The player's local date and time.</summary>
    public DateTime Now => options.Scripted ? DateTime.SpecifyKind(UtcNow.DateTime, DateTimeKind.Local) : UtcNow.LocalDateTime;

    public DateTime Today => Now.Date;

    /// <summary>Moves the local clock, as a player could in the settings of the system.</summary>
    public void Shift(TimeSpan by) => _shift += by;

    internal void NextFrame()
    {
        FrameCount++;
        Delta = FrameLength * Speed;
        _time += (double)Speed / 60;
        _realTime += 1.0 / 60;
        _stepDebt += (double)Speed / 60;
    }

    internal bool TakeStep()
    {
        if (_stepDebt < StepLength - Rounding || Scale == 0)
        {
            Delta = FrameLength * Speed;
            return false;
        }
        _stepDebt -= 0.02;
        Delta = StepLength;
        StepCount++;
        return true;
    }
}
