namespace Zorvel.Framework.Extensions;

/// <summary>The words in which installers bind.</summary>
public static class ContainerExtensions
{
    /// <summary>One instance behind the class and all its interfaces, made at its first use.</summary>
    public static Binding InstallService<T>(this Container container) where T : class => container.Bind<T>();

    public static Binding InstallFactory<T>(this Container container) where T : class => container.Bind<T>();

    public static Binding InstallModel<T>(this Container container) where T : class => container.Bind<T>();

    public static Binding InstallModel<T>(this Container container, T instance) where T : class =>
        container.InstallRegistry(instance);

    public static Binding InstallRegistry<T>(this Container container, T instance) where T : class =>
        container.BindInstance(instance);

    /// <summary>A service that acts by itself: it is made when the container starts.</summary>
    public static Binding InstallRule<T>(this Container container) where T : class => container.Bind<T>().Eager();

    public static void InstallSignalSync<T>(this Container container) where T : notnull =>
        container.Signals.Declare<T>();

    public static void InstallSignalAsync<T>(this Container container) where T : notnull =>
        container.Signals.Declare<T>(asynchronous: true);

    public static void InstallSignalSyncAbstract<T>(this Container container) where T : notnull =>
        container.Signals.Declare<T>(withInterfaces: true);

    public static void InstallSignalAsyncAbstract<T>(this Container container) where T : notnull =>
        container.Signals.Declare<T>(asynchronous: true, withInterfaces: true);
}
