namespace Zorvel.Framework.States;

/// <summary>A machine whose states get their services from a container.</summary>
public class ContainerStateMachine(Container container) : StateMachine
{
    public T Create<T>() where T : class => container.Create<T>();

    public void Add<T>() where T : class, IExitableState => AddState(Create<T>());

    /// <summary>A service of the machine's scope, for those who stand outside of it.</summary>
    public T Resolve<T>() where T : class => container.Resolve<T>();
}
