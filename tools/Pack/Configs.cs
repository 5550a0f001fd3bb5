namespace Zorvel.Pack;

/// <summary>The packed records by their types.</summary>
public sealed class Configs
{
    private readonly Dictionary<Type, object> _records = [];

    public T Get<T>() where T : class => (T)_records[typeof(T)];

    public void Add(object record) => _records.Add(record.GetType(), record);
}
