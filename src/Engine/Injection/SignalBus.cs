namespace Engine;

/// <summary>
/// Delivers declared signals to whoever subscribed within one scope; a scope knows all that its ancestors
/// declared. Nobody has to listen.
/// </summary>
public sealed class SignalBus(SignalBus? parent = null)
{
    private readonly Dictionary<Type, Declaration> _declarations = [];
    private readonly List<Subscription> _subscriptions = [];

    /// <param name="asynchronous">Subscribers hear of it when the caller is through, not inside the call.</param>
    /// <param name="withInterfaces">Subscribers to one of the signal's interfaces hear of it too.</param>
    public void Declare<T>(bool asynchronous = false, bool withInterfaces = false) where T : notnull =>
        _declarations.Add(typeof(T), new(asynchronous, withInterfaces));

    public void Subscribe<T>(Action<T> handler) =>
        _subscriptions.Add(new(typeof(T), handler, signal => handler((T)signal)));

    public void Unsubscribe<T>(Action<T> handler)
    {
        var index = _subscriptions.FindIndex(subscription => subscription.Handler.Equals(handler));
        if (index >= 0)
            _subscriptions.RemoveAt(index);
    }

    public void Fire<T>(T signal) where T : notnull
    {
        var declaration = DeclarationOf(typeof(T));
        if (declaration.Asynchronous)
            DeliverLater().Forget();
        else
            Deliver(signal, declaration.WithInterfaces);

        async Task DeliverLater()
        {
            await Task.Yield();
            Deliver(signal, declaration.WithInterfaces);
        }
    }

    private void Deliver<T>(T signal, bool withInterfaces) where T : notnull
    {
        foreach (var subscription in _subscriptions.ToArray())
        {
            if (subscription.Signal == typeof(T) || withInterfaces && subscription.Signal.IsAssignableFrom(typeof(T)))
                subscription.Deliver(signal);
        }
    }

    private Declaration DeclarationOf(Type signal) =>
        _declarations.TryGetValue(signal, out var declaration) ? declaration
        : parent?.DeclarationOf(signal) ?? throw new InvalidOperationException($"The signal {signal.Name} is not declared");

    private sealed record Declaration(bool Asynchronous, bool WithInterfaces);

    private readonly record struct Subscription(Type Signal, Delegate Handler, Action<object> Deliver);
}
