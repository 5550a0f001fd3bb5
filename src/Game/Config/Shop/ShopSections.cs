namespace Zorvel.Config;

/// <summary>The sections of the shop to which other screens lead.</summary>
public static class ShopSections
{
    public const string Portal = "portal";
    public const string Gems = "gems";
    public const string Keys = "boss_keys";
    public const string Fuel = "fuel";
    public const string Tickets = "ads_tickets";
}
