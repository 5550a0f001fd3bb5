namespace Zorvel.Framework.Extensions;

/// <summary>A value that others may read and follow.</summary>
public interface IReadonlyProperty<out T>
{
    event Action<T>? OnValueChanged;

    T Value { get; }
}
