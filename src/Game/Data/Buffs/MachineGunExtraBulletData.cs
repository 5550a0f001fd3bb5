namespace Zorvel.Data;

/// <summary>So many more bullets in each shot, and what is left of the damage of each.</summary>
public sealed record MachineGunExtraBulletData(int BulletsCount, float DamageBuff) : BuffData
{
    protected override object[] Values(bool formatValue) => [BulletsCount, ConvertToPercents(DamageBuff)];
}
