namespace Engine;

/// <summary>Like <see cref="IInitializable"/>, for work that takes time: nobody waits for it, and its errors are logged.</summary>
public interface IAsyncInitializable
{
    Task Initialize();
}
