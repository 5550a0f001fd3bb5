namespace Engine;

/// <summary>Called once a frame, after everything has moved and before it is drawn.</summary>
public interface ILateUpdate
{
    void LateUpdate();
}
