/*
 * Runs the whole set of table rules over one Configs and one Complaints, in the order of the Rules
 * array.
 */
namespace Zorvel.Pack.Rules;

/// <summary>What the tables must keep so that every look-up of the game has an answer.</summary>
internal static class RuleBook
{
    /// <summary>
    /// Check below calls just what is listed, so a new rule class must be added here. TextRules
    /// needs no configs, so a lambda drops that argument to fit the delegate.
    /// </summary>
    private static readonly Action<Configs, Complaints>[] Rules =
    [
        static (_, complaints) => TextRules.Check(complaints),
        SoundRules.Check,
        WorldRules.Check,
        LookRules.Check,
        LevelRules.Check,
        WaveRules.Check,
        EnemyRules.Check,
        ArmRules.Check,
        TowerRules.Check,
        CoinRules.Check,
        WeaponRules.Check,
        BuffRules.Check,
        EquipmentRules.Check,
        AdaptiveRules.Check,
        BossRules.Check,
        MetaRules.Check,
        ShopRules.Check,
        OfferRules.Check,
    ];

    public static void Check(Configs configs, Complaints complaints)
    {
        foreach (var rule in Rules)
            rule(configs, complaints);
    }
}
