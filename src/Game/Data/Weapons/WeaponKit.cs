namespace Zorvel.Data;

/// <summary>The close, medium and far weapon a mode currently sells, and how far its roulette has come.</summary>
public sealed class WeaponKit
{
    public List<WeaponType> currentKit = [];
    public int kitConfigIndex;
    public int lastLevelRouletteShown;
}
