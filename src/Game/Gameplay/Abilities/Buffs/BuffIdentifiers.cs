using Zorvel.Framework.Panels;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>The keys under which buffs hook into the hits of a booster.</summary>
public static class BuffIdentifiers
{
    public static readonly int StunBuffIdentifier = IndexGenerator.GenerateIndex("StunBuff");
    public static readonly int PlasmaGunStunBuffIdentifier = IndexGenerator.GenerateIndex("PlasmaGunStunBuff");
    public static readonly int PlasmaGunSlowBuffIdentifier = IndexGenerator.GenerateIndex("PlasmaGunSlowBuff");
}
