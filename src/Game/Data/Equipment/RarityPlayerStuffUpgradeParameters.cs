namespace Zorvel.Data;

/// <summary>How the rarities of one equipment kind are described.</summary>
public sealed class RarityPlayerStuffUpgradeParameters
{
    public string description = "";
    public PlayerStuffType StuffType;
    public RarityConfigsList configsList = new();
}
