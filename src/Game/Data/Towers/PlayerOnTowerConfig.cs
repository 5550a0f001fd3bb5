namespace Zorvel.Data;

/// <summary>The hero's own strength, to which equipment adds.</summary>
public sealed class PlayerOnTowerConfig
{
    public int startHealth;
    public int startAttackPower;
    public float critChance = 0.02f;
    public float critDamageScale = 1.5f;
    public float attackTime = 0.5f;
    public float reloadTime = 1f;
}
