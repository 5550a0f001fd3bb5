using Zorvel.Data;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>A buff that is owned, or on offer, at a level counted from 0.</summary>
public sealed record BuffInstance(BuffConfig Config, int LvlIndex)
{
    /// <summary>Counted from 1, as the player does.</summary>
    public int Level => LvlIndex + 1;

    /// <summary>Without what the level of the weapon kind adds.</summary>
    public BuffData Data => Config.GetBuffData(LvlIndex);
}
