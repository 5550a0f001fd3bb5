namespace Zorvel.Data;

/// <summary>What else is special about a look in a fight.</summary>
public enum ArmTrait
{
    /// <summary>It stays where it first attacks.</summary>
    Stays,

    /// <summary>Nothing lifts it off the road.</summary>
    Grounded,

    /// <summary>It climbs onto others of its kind and attacks from there.</summary>
    Stacks,

    /// <summary>The tower stands between its far and its near legs.</summary>
    Wide,

    /// <summary>Its part "shield" takes a share of the hits until it breaks.</summary>
    Shield,

    /// <summary>Its part "lift" can be shot off.</summary>
    Lift,

    /// <summary>It hangs from above.</summary>
    Rope,

    /// <summary>Others jump out of it when it dies.</summary>
    Litter,

    /// <summary>It swells from nothing where it appears before it goes anywhere.</summary>
    Grows,

    /// <summary>Its reach turns with the weapon in its front hand, and each stops at another distance.</summary>
    Swings,

    /// <summary>Its shots turn in the air.</summary>
    Spins,

    /// <summary>Its shots burst and hurt all round them.</summary>
    Blows,
}
