namespace Zorvel.Data;

/// <summary>Makes the lists of kinds by which levels and spawners name enemies.</summary>
public static class EnemyLists
{
    /// <summary>The kinds in their order, then those that they let out.</summary>
    public static List<EnemyConfig> WithAllTheyBring(this IEnumerable<EnemyConfig> kinds)
    {
        var all = kinds.ToList();
        for (var i = 0; i < all.Count; i++)
        {
            if (all[i].EnemyToLetOut is { } brood && !all.Contains(brood))
                all.Add(brood);
        }
        return all;
    }
}
