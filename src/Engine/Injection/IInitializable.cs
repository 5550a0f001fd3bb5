namespace Engine;

/// <summary>A service whose <see cref="Initialize"/> the container calls once, when all of its scope is bound and created.</summary>
public interface IInitializable
{
    void Initialize();
}
