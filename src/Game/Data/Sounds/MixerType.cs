namespace Zorvel.Data;

/// <summary>The group of the mixer through which a sound is heard.</summary>
public enum MixerType
{
    Music = 0,
    SFX = 1,
    UI = 2,
    Weapons = 3,
    Skills = 4,
    Overlap = 5,
}
