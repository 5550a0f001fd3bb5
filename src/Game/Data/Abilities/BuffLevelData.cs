namespace Zorvel.Data;

/// <summary>The buffs a mode's player owns and the choices still to be offered.</summary>
public sealed class BuffLevelData
{
    public List<BuffSavedData> currentLevelBuffs = [];
    public List<BuffLevel> savedBuffsOffers = [];
}
