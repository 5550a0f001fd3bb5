namespace Engine;

/// <summary>One service of a scope: how it is made, and the one instance once it exists.</summary>
public sealed class Binding
{
    internal Binding(Container scope, Type type, object? instance = null)
    {
        Scope = scope;
        Type = type;
        Instance = instance;
    }

    internal Container Scope { get; }
    internal Type Type { get; }
    internal object? Instance { get; private set; }
    internal object[] Arguments { get; private set; } = [];
    internal bool IsEager { get; private set; }
    internal bool IsConstructing { get; private set; }
    internal bool IsInitialized { get; set; }

    internal bool WantsInitialization => Type.IsAssignableTo(typeof(IInitializable));

    /// <summary>Gives the constructor values that the container does not know; they are matched by type, in order.</summary>
    public Binding With(params object[] arguments)
    {
        Arguments = arguments;
        return this;
    }

    /// <summary>Creates the service when its scope starts instead of at its first use.</summary>
    public Binding Eager()
    {
        IsEager = true;
        return this;
    }

    internal object Construct(Func<object> create)
    {
        IsConstructing = true;
        try
        {
            return Instance = create();
        }
        finally
        {
            IsConstructing = false;
        }
    }
}
