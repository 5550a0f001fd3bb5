/*
 * Lays effects out in a grid, each with its name below, and starts them again and again. Build
 * works out the places, Cell puts together one effect with its label, and a Repeater in the cell
 * restarts it. The sheets derived from this only choose scale, columns and effects; the number of
 * rows follows from these.
 */
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Showcases;

/// <summary>Effects side by side, all played anew every few seconds.</summary>
public abstract class EffectSheet(float scale, int columns, params EffectName[] effects) : Showcase
{
    private const float Width = 10.8f;
    /// <summary>
    /// The upper edge of the grid, which reaches down from here by Height, to -8.4. Sideways it is
    /// centred on 0.
    /// </summary>
    private const float Top = 10.2f;
    private const float Height = 18.6f;

    public override IReadOnlyList<string> Drawings => AllEffects.Drawings;

    public override IEnumerable<Node> Build(World world)
    {
        yield return new Node("Camera") { new CameraView { Background = Color.Hex("#7F93A6") } };
        // Rounded up, so that a last row that isn't full still counts: 10 effects in 4 columns
        // make 13 / 4 = 3 rows.
        var rows = (effects.Length + columns - 1) / columns;
        for (var i = 0; i < effects.Length; i++)
        {
            // With 4 columns a cell is 2.7 wide and the first centre lies at -4.05. With 3 rows a
            // cell is 6.2 high and the first effect lies at 10.2 - 0.6 * 6.2 = 6.48, a little
            // below the middle of its cell. The division i / columns must stay one of whole
            // numbers, as it gives the row.
            var place = new Vector2(
                (i % columns + 0.5f) * Width / columns - Width / 2, Top - (i / columns + 0.6f) * Height / rows);
            yield return Cell(world, effects[i]).At(place.X, place.Y);
        }
    }

    private Node Cell(World world, EffectName effectName)
    {
        var effect = AllEffects.ByName[effectName](world);
        // Those that lie down on the road by themselves would leave their cell.
        if (effect.Find("Body") is { LocalPosition.Y: < 0 } body)
            body.At(0, 0);
        var name = new Label(world.Fonts.Text()) { Text = effectName.ToString(), Size = 24, Wraps = false };
        // The scale goes on a node around the effect, so the effect keeps its own. One that is
        // itself larger than 1 is brought back to the sheet's scale: at 0.9 and an own scale of 3
        // the node gets 0.3. Smaller ones aren't enlarged. The label stands outside that node, so
        // its size is the same in all cells.
        return new Node(effectName.ToString())
        {
            new Node("Size") { effect }.Scaled(scale / MathF.Max(effect.LocalScale.X, 1)),
            new RectNode("Name") { new Canvas(), name }.Sized(260, 40).Scaled(Screen.Unit).At(0, -Height / 14),
            new Repeater(effect),
        };
    }

    /// <summary>
    /// Sits on the cell and not on the effect, which is why it is given the effect's node.
    /// </summary>
    private sealed class Repeater(Node effect) : Component, IUpdate
    {
        private const float Pause = 3;

        /// <summary>
        /// Begins at 0, so the first update plays the effect without a pause.
        /// </summary>
        private float _wait;

        public void Update()
        {
            _wait -= World.Clock.Delta;
            if (_wait > 0)
                return;
            _wait = Pause;
            // An effect may last longer than the pause, so it is stopped before it is played
            // again.
            effect.Need<EffectPlayer>().StopPlay();
            effect.Need<EffectPlayer>().PlayWithoutRelease();
        }
    }
}

/// <summary>What enemies burst into.</summary>
public sealed class DeathEffectsShowcase() : EffectSheet(
    0.9f, 4,
    EffectName.ZombieDiedParticle, EffectName.SpawnDeathZombie, EffectName.MachineDied, EffectName.BirdDied, EffectName.MushroomDied,
    EffectName.SnowmanDied, EffectName.BugDied, EffectName.FishDied, EffectName.InkDied, EffectName.AlienDied);

/// <summary>Hits, holes and everything else that is seen a hundred times in a battle.</summary>
public sealed class SmallEffectsShowcase() : EffectSheet(
    0.9f, 4,
    EffectName.GunBoosterGround, EffectName.GunBoosterHead, EffectName.GunBoosterExplosionHole, EffectName.RoadBulletHole,
    EffectName.ZombieDiedParticle, EffectName.FlamethrowerBuff, EffectName.EnemyStun, EffectName.LaserExplosionBuff,
    EffectName.LaserBoostTrail, EffectName.RocketGroundHit, EffectName.RocketAirHit, EffectName.RocketFragmentGroundHit,
    EffectName.RocketFragmentAirHit, EffectName.CryoGroundHit, EffectName.FrozenEnemyCrush, EffectName.SpawnDeathZombie);

/// <summary>The great moments of a battle.</summary>
public sealed class LargeEffectsShowcase() : EffectSheet(
    0.6f, 2,
    EffectName.BossExplosion, EffectName.PlayerDeath, EffectName.GrenadeExplosion, EffectName.DestroyBlock,
    EffectName.RocketBoosterGroundHit, EffectName.TotalFreeze, EffectName.TowerExplosionHole, EffectName.GrenadeHole,
    EffectName.BubbleBombNuclearExplosion, EffectName.BubbleBombFrontRoadFlame);

/// <summary>Plasma, and the sparkle of the interface.</summary>
public sealed class OtherEffectsShowcase() : EffectSheet(
    0.7f, 3,
    EffectName.UICurrencyRewardItem, EffectName.UIStuffRewardItem, EffectName.UIPurchaseEffect, EffectName.SpendTicketEffect,
    EffectName.PlasmaEnemyHit, EffectName.PlasmaExplosionHole, EffectName.PlasmaAcidGroundBubbles, EffectName.PlasmaAcidExplosionHole,
    EffectName.PlasmaRoadHit, EffectName.PlasmaFlyingBubbles, EffectName.PlasmaBoosterBlow, EffectName.PlasmaGunExplosionBuff,
    EffectName.BubbleBombBackRoadFlame, EffectName.EnemyChill, EffectName.EnemySlime, EffectName.EnemyPush);

/// <summary>The end of an enemy tower in each world.</summary>
public sealed class TowerExplosionsShowcase() : EffectSheet(
    0.45f, 3,
    EffectName.EnemyTowerExplosionDefault, EffectName.EnemyTowerExplosionZombieCity, EffectName.EnemyTowerExplosionMysticForest,
    EffectName.EnemyTowerExplosionSteamPunk, EffectName.EnemyTowerExplosionPrimal, EffectName.EnemyTowerExplosionMushroom,
    EffectName.EnemyTowerExplosionSpaceInsects, EffectName.EnemyTowerExplosionZombieFarm, EffectName.EnemyTowerExplosionZombieBeach,
    EffectName.EnemyTowerExplosionZombieCircus, EffectName.EnemyTowerExplosionMilitary, EffectName.EnemyTowerExplosionWinter);
