namespace Zorvel.Content.Templates;

/// <summary>The buttons over the blocks of the tower.</summary>
[Catalog]
public static class BlockButtons
{
    public static Node Panel(World world) => new() { new BareBlockPanel() };
}
