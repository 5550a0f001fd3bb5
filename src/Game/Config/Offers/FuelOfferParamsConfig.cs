namespace Zorvel.Config;

/// <summary>How long a fuel offer stands and how long it then stays away.</summary>
public sealed class FuelOfferParamsConfig
{
    public float ActiveHours;
    public float CooldownHours;
}
