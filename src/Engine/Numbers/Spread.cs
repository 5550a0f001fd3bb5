namespace Engine;

/// <summary>A number picked anew each time between two ends, <c>(0.3f, 0.6f)</c>, or always the same, <c>0.5f</c>.</summary>
public readonly record struct Spread(float Min, float Max)
{
    public static implicit operator Spread(float value) => new(value, value);

    public static implicit operator Spread((float Min, float Max) ends) => new(ends.Min, ends.Max);

    public static Spread operator *(Spread spread, float factor) => new(spread.Min * factor, spread.Max * factor);

    public float Pick(Randomness random) => Min == Max ? Min : random.Range(Min, Max);
}
