namespace Zorvel.Framework.Extensions;

/// <summary>A value that tells of every assignment, also of an equal value.</summary>
public sealed class NotifiedProperty<T>(T value = default!)
{
    private T _value = value;

    public event Action<T>? OnValueChanged;

    public T Value
    {
        get => _value;
        set
        {
            _value = value;
            OnValueChanged?.Invoke(value);
        }
    }

    public static implicit operator T(NotifiedProperty<T> property) => property.Value;
}
