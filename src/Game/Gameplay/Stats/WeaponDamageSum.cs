namespace Zorvel.Gameplay.Stats;

/// <summary>Extra damage of which a weapon can have any number.</summary>
public sealed class WeaponDamageSum(float val) : FlatModifier(val)
{
    public override bool NeedReplace => false;
}
