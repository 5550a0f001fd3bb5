namespace Zorvel.Balance;

public enum OfferKind
{
    Block,
    BlockLevel,
    Weapon,
    WeaponStage,
    Energy,
}
