namespace Engine;

/// <summary>Called once a frame.</summary>
public interface IUpdate
{
    void Update();
}

/// <summary>Called before each physics step.</summary>
public interface IFixedUpdate
{
    void FixedUpdate();
}

/// <summary>Called once a frame, after everything has moved and before it is drawn.</summary>
public interface ILateUpdate
{
    void LateUpdate();
}
