/*
 * Answers two separate questions over one list of specials: which is due by time, and which by the
 * tower's place on the road. Both return the first match in list order, or -1, and record it
 * before returning. The state belongs to one stage, since a new spawner is made when a stage
 * starts.
 */
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Gameplay.Level;

/// <summary>Decides which special enemy of a stage is due.</summary>
public sealed class SpecialEnemySpawner
{
    private readonly IReadOnlyList<SpecialSpawn> _specialSpawns;
    private readonly Clock _clock;
    /// <summary>
    /// Runs parallel to the specials by index, as do the timeouts; true means already spawned.
    /// </summary>
    private readonly bool[] _spawnDistance;
    private readonly float[] _spawnTimeouts;

    public SpecialEnemySpawner(IReadOnlyList<SpecialSpawn> specialSpawns, Clock clock)
    {
        _specialSpawns = specialSpawns;
        _clock = clock;
        _spawnDistance = new bool[specialSpawns.Count];
        // The first wait counts from the making of the spawner.
        _spawnTimeouts = [.. specialSpawns.Select(special => clock.Time + special.Delay)];
    }

    /// <summary>The kind whose time has come and of which not too many live; -1 if there is none.</summary>
    public int GetSpecialEnemy(IReadOnlyList<Healthable> enemies)
    {
        for (var i = 0; i < _specialSpawns.Count; i++)
        {
            var special = _specialSpawns[i];
            if (special.SpawnType != SpecialSpawnType.Delay)
                continue;
            // At the limit the full delay starts over: with a delay of 5, a call at time 12 moves
            // the timeout to 17.
            if (Count(enemies, special.Index) >= special.MaxCountOnScene)
                _spawnTimeouts[i] = _clock.Time + special.Delay;
            if (_clock.Time < _spawnTimeouts[i])
                continue;
            // Only the returned entry is set back; later ones that are due keep their timeouts for
            // the next call.
            _spawnTimeouts[i] = _clock.Time + special.Delay;
            return special.Index;
        }
        return -1;
    }

    /// <summary>The kind that waits at a place of the road, once; -1 if there is none.</summary>
    public int GetSpecialEnemy(float currentDistance)
    {
        for (var i = 0; i < _specialSpawns.Count; i++)
        {
            var special = _specialSpawns[i];
            // Both bounds are exclusive: between 10 and 20, a distance of 10 does not count but 11
            // does.
            if (special.SpawnType != SpecialSpawnType.Distance || _spawnDistance[i] ||
                currentDistance <= special.DistanceMin || currentDistance >= special.DistanceMax)
            {
                continue;
            }
            _spawnDistance[i] = true;
            Log.Gameplay.Info("Spawn enemy {0} by distance <{1}/{2}>", special.Index, special.DistanceMin, special.DistanceMax);
            return special.Index;
        }
        return -1;
    }

    private static int Count(IReadOnlyList<Healthable> enemies, int index)
    {
        var count = 0;
        for (var i = 0; i < enemies.Count; i++)
        {
            // Enemies without an index component match no kind.
            if (enemies[i].Get<IndexComponent>()?.Index == index)
                count++;
        }
        return count;
    }
}
