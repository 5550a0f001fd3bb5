namespace Zorvel.Content.Ui;

/// <summary>A button that sells something: in its colour while the player can pay, else grey with a red price.</summary>
/// <param name="Button">To be placed, and to get the behaviour.</param>
/// <param name="Affordable">Seen while the player can pay.</param>
/// <param name="Dear">Seen while he cannot.</param>
public sealed record Ware(RectNode Button, Label Price, List<Node> Affordable, List<Node> Dear);
