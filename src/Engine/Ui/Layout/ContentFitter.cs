namespace Engine;

/// <summary>Makes its rectangle as large as what it holds.</summary>
public sealed class ContentFitter : UiComponent
{
    public bool Width { get; init; }

    public bool Height { get; init; }

    internal bool Fits(int axis) => axis == 0 ? Width : Height;

    protected override void OnEnable() => MarkLayout();
}
