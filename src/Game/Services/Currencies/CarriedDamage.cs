namespace Zorvel.Services.Currencies;

/// <summary>Gathers damage until it pays.</summary>
internal static class CarriedDamage
{
    /// <summary>Tells how often the threshold was passed; the rest stays for the next hits. A threshold of 0 never pays.</summary>
    public static int Take(ref float carried, float damage, float threshold)
    {
        carried += damage;
        var quotient = carried / threshold;
        if (!float.IsFinite(quotient) || quotient < 1)
            return 0;
        carried %= threshold;
        return (int)quotient;
    }
}
