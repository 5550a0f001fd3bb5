namespace Zorvel.Progress;

/// <summary>The sections of the player's saved state. Their names are the keys under which they are stored.</summary>
public enum ProgressType
{
    None = 0,
    Shop = 1,
    Hero = 2,
    Battle = 3,
    Weapon = 4,
    Boss = 5,
    Currency = 6,
    Buffs = 7,
    Blocks = 8,
    Tutorial = 9,
    DailyQuest = 10,
    Common = 11,
}
