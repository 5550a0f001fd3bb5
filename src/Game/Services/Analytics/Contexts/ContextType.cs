namespace Zorvel.Services.Analytics.Contexts;

/// <summary>What a picture of the player's state shows.</summary>
public enum ContextType
{
    None = 0,
    Meta = 1,
    Battle = 2,
}
