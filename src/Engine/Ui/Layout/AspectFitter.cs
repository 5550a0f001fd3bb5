namespace Engine;

/// <summary>Keeps the ratio of width to height: one of them follows the other.</summary>
public sealed class AspectFitter : UiComponent, IResized
{
    private float _ratio = 1;
    private bool _heightFollows;

    public float Ratio
    {
        get => _ratio;
        set => Change(ref _ratio, value);
    }

    /// <summary>The width decides; otherwise the height does.</summary>
    public bool HeightFollows
    {
        get => _heightFollows;
        set => Change(ref _heightFollows, value);
    }

    public void OnResized()
    {
        if (!Enabled || _ratio <= 0)
            return;
        var size = Rect.CurrentSize;
        if (_heightFollows)
            Rect.Resize(1, size.X / _ratio);
        else
            Rect.Resize(0, size.Y * _ratio);
    }

    protected override void OnEnable() => OnResized();
}
