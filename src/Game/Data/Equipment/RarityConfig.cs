namespace Zorvel.Data;

/// <summary>Name, colour and background of one rarity.</summary>
public sealed class RarityConfig
{
    public string back = "";
    public string name = "";
    public RarityType RarityType;
    public string color = "";
}
