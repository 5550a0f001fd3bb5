namespace Engine;

/// <summary>Called once a frame.</summary>
public interface IUpdate
{
    void Update();
}
