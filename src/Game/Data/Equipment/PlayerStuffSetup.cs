namespace Zorvel.Data;

/// <summary>The form in which older versions saved the hero's equipment.</summary>
public sealed class PlayerStuffSetup
{
    public List<PlayerStuffData> List = [];
    public bool anyStuffWasGet;
}
