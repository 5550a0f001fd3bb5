namespace Zorvel.Data;

/// <summary>The sounds of buffs: of choosing one, and of what they do to enemies.</summary>
public enum BuffSoundType
{
    BuffChosen,
    BuffStun,
    BuffFreeze,
    BuffIceCrush,
    BuffIgnite,
    BuffPush,
    BuffBurst,
}
