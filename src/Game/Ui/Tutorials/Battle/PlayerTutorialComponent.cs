namespace Zorvel.Ui.Tutorials;

/// <summary>Marks the hand beside the hero that shows how to aim. It sleeps but for that lesson.</summary>
public sealed class PlayerTutorialComponent : Component;
