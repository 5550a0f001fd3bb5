namespace Zorvel.Framework.Ui;

/// <summary>Holds the panel in which the player rearranges the blocks of his tower.</summary>
public sealed class UIHolder
{
    public required AddressableLoadContainerSceneObject BlockCustomizationPanel { get; init; }
}
