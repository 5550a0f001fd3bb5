namespace Engine;

/// <summary>Keeps the ratio of width to height: the width follows.</summary>
public sealed class AspectFitter : UiComponent, IResized
{
    private float _ratio = 1;

    public float Ratio
    {
        get => _ratio;
        set => Change(ref _ratio, value);
    }

    public void OnResized()
    {
        if (Enabled)
            Rect.Resize(0, Rect.CurrentSize.Y * _ratio);
    }

    protected override void OnEnable() => OnResized();
}
