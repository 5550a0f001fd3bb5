namespace Zorvel.Data;

/// <summary>What a portal gives: hero equipment or weapon details.</summary>
public enum PortalType
{
    Items = 0,
    Details = 1,
}
