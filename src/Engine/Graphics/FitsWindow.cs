namespace Engine;

/// <summary>A component that depends on how wide the window is: it fits itself when it wakes and at each new size.</summary>
public abstract class FitsWindow : Component
{
    protected abstract void Fit();

    protected sealed override void OnEnable()
    {
        World.Screen.Resized += Fit;
        Fit();
    }

    protected sealed override void OnDisable() => World.Screen.Resized -= Fit;
}
