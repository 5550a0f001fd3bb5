namespace Zorvel.Config;

/// <summary>Whether coins for a tower are paid by share of its health or by damage points.</summary>
public enum TowerHealthDamageCalculationsType
{
    Percent = 0,
    Value = 1,
}
