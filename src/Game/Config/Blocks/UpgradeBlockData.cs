namespace Zorvel.Config;

/// <summary>Price and health of one block level.</summary>
public sealed class UpgradeBlockData
{
    public int Level;
    public int Price;
    public float HP;
    public float HpCoef;
    public float HpUpgradeCoef;
}
