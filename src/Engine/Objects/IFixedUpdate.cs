namespace Engine;

/// <summary>Called before each physics step.</summary>
public interface IFixedUpdate
{
    void FixedUpdate();
}
