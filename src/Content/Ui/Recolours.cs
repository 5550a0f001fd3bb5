namespace Zorvel.Content.Ui;

/// <summary>Gives a text another colour while its own node is awake.</summary>
public sealed class Recolours(Label label, Color color) : Component
{
    private readonly Color _usual = label.Color;

    protected override void OnEnable() => label.Color = color;

    protected override void OnDisable() => label.Color = _usual;
}
