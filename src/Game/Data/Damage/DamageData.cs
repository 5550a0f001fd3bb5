using System.Numerics;

namespace Zorvel.Data;

/// <summary>One hit, as every damage dealer hands it to its victim.</summary>
public class DamageData
{
    public DamageData()
    {
    }

    public DamageData(float damage, DamageType currentDamageType)
    {
        Damage = damage;
        CurrentDamageType = currentDamageType;
    }

    public float Damage { get; set; }

    /// <summary>Where the hit landed; zero when the dealer did not say.</summary>
    public Vector2 DamagePosition { get; set; }

    public bool IsCritical { get; set; }
    public bool IsForcedKill { get; set; }
    public DamageType CurrentDamageType { get; set; }

    /// <summary>For whoever keeps it: dealers use one record for many hits.</summary>
    public DamageData Copy() => (DamageData)MemberwiseClone();

    public override string ToString() =>
        FormattableString.Invariant($"Damage: {Damage}, Position: {DamagePosition}, IsCritical: {IsCritical}");
}
