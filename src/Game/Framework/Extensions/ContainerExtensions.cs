namespace Zorvel.Framework.Extensions;

/// <summary>The words in which installers bind.</summary>
public static class ContainerExtensions
{
    /// <summary>One instance behind the class and all its interfaces, made at its first use.</summary>
    public static Binding InstallService<T>(this Container container) where T : class => container.Bind<T>();

    /// <summary>A service that acts by itself: it is made when the container starts.</summary>
    public static Binding InstallRule<T>(this Container container) where T : class => container.Bind<T>().Eager();
}
