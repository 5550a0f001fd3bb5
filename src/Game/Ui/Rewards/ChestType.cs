namespace Zorvel.Ui.Rewards;

/// <summary>The chests out of which rewards come.</summary>
public enum ChestType
{
    Common = 1,
    Rare = 2,
    Epic = 3,
}
