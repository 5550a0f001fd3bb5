/*
 * Reads the kinds of enemy from top to bottom, gathering them by name as it goes. ReadKind is
 * given the kinds gathered so far, so a row can refer only to kinds that stand above it. This also
 * rules out a kind that lets out itself, directly or through others. Moving rows in the table can
 * therefore break it.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;
using Zorvel.Framework;

namespace Zorvel.Config;

/// <summary>Reads the kinds of enemy.</summary>
internal static class EnemyTables
{
    public static List<EnemyConfig> Read(ITableFiles files)
    {
        var kinds = new Dictionary<string, EnemyConfig>();
        foreach (var row in files.Open("enemies/kinds.csv").Rows)
        {
            // The kind is read before it is added, so its own name is not yet among those it may
            // refer to.
            var kind = ReadKind(row, kinds);
            // TryAdd leaves the first kind of that name in place, and the second row is the one
            // reported.
            if (!kinds.TryAdd(kind.Name, kind))
                row.Fatal("KIND", $"{kind.Name} stands here twice");
        }

        return [.. kinds.Values];
    }

    private static EnemyConfig ReadKind(SheetRow row, Dictionary<string, EnemyConfig> above) => new()
    {
        Name = row.Text("KIND"),
        EnemyParameters = ReadParameters(row),
        EnemyPrefab = Look(row.Text("LOOK")),
        AlternativeEnemyPrefabs = [.. row.Texts("OTHER_LOOKS").Select(Look)],
        BehaviourType = row.Member<EnemyBehaviourType>("BEHAVIOUR"),
        EnemyType = row.Member<EnemyTypes>("CLASS"),
        RoadType = row.Member<RoadType>("ROAD"),
        DontSpawnWithTowerOnScene = row.Bool("NOT_WITH_NEST"),
        SpawnOnlyFromTowerOnScene = row.Bool("ONLY_FROM_NEST"),
        EnemyToSpawnOnDeath = ReadOther(row, "COMES_OUT", above),
        EnemyToLetOut = ReadOther(row, "LETS_OUT", above),
    };

    /// <summary>
    /// The look wolf leads to EnemyLooks/Of/wolf, for the main look and the other looks alike.
    /// </summary>
    private static AddressableLoadContainerSceneObject Look(string name) => AddressableLoadContainerSceneObject.At($"EnemyLooks/Of/{name}");

    private static BaseEnemyParameters ReadParameters(SheetRow row) => new()
    {
        StartCost = row.Float("COINS"),
        HighestSpeedLimit = row.Float("SPEED"),
        IsSpeedIndependentOnStage = row.Bool("SAME_SPEED"),
        BaseAttack = row.Int("ATTACK"),
        BaseHealth = row.Int("HEALTH"),
        BaseLinkedHealth = row.Int("SHIELD_HEALTH"),
        LinkedHealthTransferPercent = row.Float("SHIELD_PERCENT"),
    };

    /// <summary>
    /// An empty cell means that nobody comes out and gives null; a filled one is looked up among
    /// the kinds above.
    /// </summary>
    private static EnemyConfig? ReadOther(SheetRow row, string column, Dictionary<string, EnemyConfig> above) =>
        row.Text(column) == "" ? null : row.Word(column, above);
}
