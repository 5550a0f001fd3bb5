namespace Engine;

/// <summary>A value at a part of a clip's length, written as <c>(0.5f, 25)</c>; an easing says how it is reached.</summary>
public readonly record struct KeyFrame(float At, float Value, Easing? Easing = null)
{
    public static implicit operator KeyFrame((float At, float Value) key) => new(key.At, key.Value);

    public static implicit operator KeyFrame((float At, float Value, Easing Easing) key) =>
        new(key.At, key.Value, key.Easing);
}
