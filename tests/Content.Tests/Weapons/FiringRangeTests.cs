/*
 * Fires single weapons at rows of targets in a scripted world and checks rate, damage, timing and
 * reach. Open builds the scene and has to come first in a test, as it fills _range and _targets.
 * The tests then let time pass with _world.Play or Until and read the hits that the targets have
 * recorded. Expected durations are multiplied by the weapon's WeaponRandomSpeed, since that factor
 * stretches both its attack and its pause.
 */
using System.Numerics;
using Zorvel.Content.Showcases;
using Zorvel.Content.Sounds;
using Zorvel.Content.Templates.Weapons;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Audio;

namespace Zorvel.Content.Tests.Weapons;

public sealed class FiringRangeTests : IDisposable
{
    /// <summary>
    /// Both the default that Open passes on and the base of the expected pauses, so the two can't
    /// drift apart.
    /// </summary>
    private const float Reload = 1;

    private readonly World _world = new(new WorldOptions
    {
        Scripted = true, Content = typeof(SoundGroups).Assembly, MixerGroups = SoundGroups.All, CacheFolder = PlayedGame.Cache,
    });

    private FiringRange _range = null!;
    private List<RangeTarget> _targets = [];

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("saw", 1.9f)]
    [InlineData("saw-3", 1.9f)]
    [InlineData("saw-5", 1.9f)]
    [InlineData("boomerang", 3.6f)]
    [InlineData("boomerang-5", 3.6f)]
    [InlineData("saw-2", 1.9f)]
    [InlineData("shocker", 2.3f)]
    [InlineData("shocker-2", 2.3f)]
    [InlineData("shocker-3", 2.3f)]
    [InlineData("shocker-5", 2.3f)]
    public void CloseWeaponsHitThirtyOneTimesASecondWithoutAPause(string weapon, float distance)
    {
        Open(weapon, [distance, distance + 5]);
        _world.Play(2);
        // A hit falls every 0.032 seconds: 2 / 0.032 = 62.5, give or take a frame.
        Assert.InRange(_targets[0].Hits.Count, 61, 63);
        Assert.All(_targets[0].Hits, hit => Assert.Equal((10, DamageType.AOE, false), (hit.Damage, hit.CurrentDamageType, hit.IsCritical)));
        // The second target stands five units behind the first, out of reach, and shows that the
        // range is limited.
        Assert.Empty(_targets[1].Hits);
    }

    [Theory]
    [InlineData("flamethrower", false)]
    [InlineData("flamethrower-2", false)]
    [InlineData("flamethrower-3", false)]
    [InlineData("flamethrower-5", false)]
    [InlineData("cryo", true)]
    [InlineData("cryo-2", true)]
    [InlineData("cryo-3", true)]
    [InlineData("cryo-5", true)]
    public void JetsHitAllInThemDuringTheirBurst(string weapon, bool pausesFirst)
    {
        Open(weapon, [2.9f, 4.2f, 9], attackTime: 1.5f);
        var tempo = _range.Fired.WeaponRandomSpeed;
        // With a tempo of 1.1 the burst lasts 1.65 seconds and the pause 1.1.
        var (burst, pause) = (1.5f * tempo, Reload * tempo);
        if (pausesFirst)
        {
            // These jets start with their pause. Stopping 0.1 seconds before its end proves that
            // nothing burns early, and the rest of it is played afterwards so that both kinds go
            // on from the start of a burst.
            _world.Play(pause - 0.1f);
            Assert.Empty(_targets[0].Hits);
            _world.Play(0.1f);
        }
        _world.Play(burst + 0.1f);
        // At tempo 1 this is 1.5 / 0.032, about 47 hits. The extra 0.1 seconds above lie in the
        // pause and add none.
        var hits = burst / 0.032f;
        Assert.All(_targets[..2], target => Assert.InRange(target.Hits.Count, hits - 2, hits + 2));
        Assert.Empty(_targets[2].Hits);

        var before = _targets[0].Hits.Count;
        // Ends 0.1 seconds before the next burst, as 0.1 of the pause has gone already. The 0.6
        // seconds that follow reach about half a second into that burst.
        _world.Play(pause - 0.2f);
        Assert.Equal(before, _targets[0].Hits.Count);
        _world.Play(0.6f);
        Assert.True(_targets[0].Hits.Count > before);
    }

    [Theory]
    [InlineData("machinegun")]
    [InlineData("machinegun-2")]
    [InlineData("machinegun-3")]
    [InlineData("machinegun-5")]
    public void MachineGunsFireTenBulletsASecondInBursts(string weapon)
    {
        Open(weapon, [6], attackTime: 1, critChance: 1);
        var burst = _range.Fired.WeaponRandomSpeed;
        // The 0.6 seconds after the burst give the last bullets time to arrive and end before the
        // reload does.
        _world.Play(burst + 0.6f);
        Assert.InRange(_targets[0].Hits.Count, burst * 10 - 1, burst * 10 + 2);
        // A critical chance of 1 makes each hit critical, so the base damage of 10 becomes 15.
        Assert.All(_targets[0].Hits, hit => Assert.Equal((15, DamageType.None, true), (hit.Damage, hit.CurrentDamageType, hit.IsCritical)));
    }

    [Fact]
    public void TheBoomerangRestsOnlyWhileItsBoosterRuns()
    {
        Open("boomerang", [2.5f]);
        // The boomerang goes on hitting after its attack flow has ended, so the hits counted here
        // don't depend on that flow.
        _range.Fired.EndAttackFlow();
        _world.Play(1);
        Assert.InRange(WeaponHits(0), 30, 32);

        var before = WeaponHits(0);
        Boost();
        // Stops just short of the return. The next 1.05 seconds cover the missing 0.05 and one
        // full second of hits, about 31.
        _world.Play(_range.Fired.BoosterComponent.ReturnTime - 0.05f);
        Assert.Equal(before, WeaponHits(0));
        _world.Play(1.05f);
        Assert.InRange(WeaponHits(0) - before, 29, 32);
    }

    [Theory]
    [InlineData("laser", false)]
    [InlineData("laser-5", true)]
    public void TheLaserBurnsOneEnemyAndPausesHalfAsLongAfterAKill(string weapon, bool kills)
    {
        Open(weapon, [6, 7, 4], attackTime: 2);
        var laser = (LaserWeapon)_range.Fired;
        Until(() => laser.InAttack);
        _world.Play(0.5f);
        var burnt = Assert.Single(_targets, target => target.Hits.Count > 0);
        // The target at 4 is the nearest, yet the laser must have picked one of the other two.
        Assert.NotEqual(_targets[2], burnt);
        if (kills)
        {
            burnt.ForceKill();
            // A killed target has to leave the range's own list as well, while _targets keeps it
            // for the checks.
            _range.Targets.Remove(burnt);
        }

        // Half a second of the attack has been played: at tempo 1, 2 - 0.5 = 1.5 seconds remain.
        // After a kill the laser must have stopped already, and Until returns 0 when its condition
        // holds at once.
        Assert.Equal(kills ? 0 : 2 * laser.WeaponRandomSpeed - 0.5f, Until(() => !laser.InAttack), 0.05f);
        if (!kills)
            Assert.Equal(2 * laser.WeaponRandomSpeed / 0.032f, burnt.Hits.Count, 2f);
        Assert.False(laser.LaserView.InAttackNow);
        // The pause is 1 second times the tempo, or half of that after a kill. It is measured from
        // the frame in which the attack ended, so this has to follow the wait above directly.
        Assert.Equal(Reload * laser.WeaponRandomSpeed * (kills ? 0.5f : 1), Until(() => laser.InAttack), 0.06f);
    }

    [Fact]
    public void TheLaserTurnsSlowlyAndFiresOnlyWhenItPointsAtItsEnemy()
    {
        Open("laser", [4.27f]);
        // The mount stands at 0.27, so the enemy is 4 units away across and is lifted by 4, which
        // gives the 45 degrees expected below.
        _targets[0].Node.Position += new Vector2(0, 4);
        var laser = (LaserWeapon)_range.Fired;
        Assert.InRange(Until(() => laser.InAttack), 0.95f, 1.15f);
        Assert.Equal(45, laser.SmoothRotation.Node.Rotation, 2f);
    }

    [Fact]
    public void TheLasersBoosterLeavesNoBeamWhenTheBattleEndsInIt()
    {
        Open("laser", [4, 6]);
        var laser = (LaserWeapon)_range.Fired;
        Boost();
        // At 0.8 of its return time the booster is still running, so the battle ends in the middle
        // of it.
        _world.Play(laser.BoosterComponent.ReturnTime * 0.8f);
        Assert.All(_targets, target => Assert.Contains(target.Hits, hit => hit is BoosterDamageData { BoosterType: BoosterType.LaserBooster, Damage: 50 }));

        laser.OnGameFinished();
        // Hits from before the end are dropped, so that a later one can only come from a beam left
        // behind.
        _targets.ForEach(target => target.Hits.Clear());
        _world.Play(3);
        Assert.All(_targets, target => Assert.Empty(target.Hits));
        Assert.False(laser.LaserView.InAttackNow || laser.LaserView.BoostEffectTransform.IsActive);
    }

    [Theory]
    [InlineData("rocket", 0, 4)]
    [InlineData("rocket-5", 2, 6)]
    public void EachRocketOfASalvoHurtsAllInItsBlastAlike(string weapon, int additional, int salvo)
    {
        // The reload of 30 seconds keeps a second salvo out of the 5.8 seconds played.
        Open(weapon, [6, 6.5f], critChance: 0.5f, reloadTime: 30);
        var launcher = (RocketWeapon)_range.Fired;
        // A chance of 1 makes the additional rockets certain: 4 + 2 = 6 for the second case.
        launcher.RocketStats.AddChanceForAdditionalRocket(1, additional);
        _world.Play(0.8f);
        Assert.Empty(_range.Node.Parent!.GetAllInChildren<RocketBullet>());
        _world.Play(5);
        Assert.Equal(salvo, _targets[0].Hits.Count);
        // With a critical chance of one half, equal lists show that the luck is drawn once for a
        // rocket and shared by those in its blast.
        Assert.Equal(_targets[0].Hits, _targets[1].Hits);
        Assert.All(_targets[0].Hits, hit => Assert.Equal(hit.IsCritical ? 15 : 10, hit.Damage));
        Assert.All(launcher.ViewComponent.WeaponRockets, rocket => Assert.True(rocket.IsActive));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2.5f, true)]
    public void AWiderBlastReachesTheEnemyBehind(float radius, bool isReached)
    {
        Open("rocket", [6, 8.2f]);
        // The launcher can no longer aim at the second enemy, who still stands there and is still
        // in _targets. He is 2.2 units behind the first, so a radius of 1 misses him and one of
        // 2.5 reaches him.
        _range.Targets.RemoveAt(1);
        ((RocketWeapon)_range.Fired).RocketStats.ChangeRadius(radius);
        Until(() => _targets[0].Hits.Count > 0);
        Assert.Equal(isReached, _targets[1].Hits.Count > 0);
    }

    [Fact]
    public void ARocketThatIsUsedAgainIsSeenAndForgetsItsLastFlight()
    {
        Open("rocket", [5]);
        var launcher = (RocketWeapon)_range.Fired;
        // Ends the launcher's own fire, so that just the two rockets sent by hand are in the air.
        launcher.EndAttackFlow();
        var (first, calls) = (launcher.GetRocket(launcher.BulletsHolder.DefaultBullet, launcher.SpawnPoint), 0);
        first.Initialize(() => _targets[0].Node.Position, launcher, new DamageData());
        // The counter takes the place of the usual hit handling, so the first flight raises calls
        // but leaves no hit on the target.
        first.OnEnemyHitCallback = (_, _) => calls++;
        first.StartStrategy(RocketFlightStrategy.DefaultFlight);
        _world.Play(5);

        launcher.SpawnRocket(_targets[0]);
        _world.Play(0.1f);
        // Looks at the first rocket object although SpawnRocket was called on the launcher: the
        // test relies on the same one being handed out again.
        Assert.True(first.Content.IsActive);
        // A tenth of a second can only have made a few particles; more would be left over from the
        // last flight.
        Assert.InRange(first.FlyParticles[0].Count, 1, 12);
        _world.Play(2);
        // One call from the first flight and one hit from the second. A callback that outlived its
        // flight would make it two calls.
        Assert.Equal((1, 1), (calls, _targets[0].Hits.Count));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void SmallRocketsHopOutOfABlastOnceAndKeepTheirShareOfTheDamage(bool losesLauncher)
    {
        Open("rocket", [6]);
        var launcher = (RocketWeapon)_range.Fired;
        launcher.EndAttackFlow();
        launcher.RocketStats.ChangeRadius(4);
        // Three small rockets with a share of 0.4, so each does 10 * 0.4 = 4. The strategy must be
        // in place before the rocket is spawned.
        launcher.HitStrategy = new RocketSpawnNewAfterHitStrategy(launcher, new(3, 0.4f), _world.Scenes.Active.Container!.Resolve<IAudioService>());
        launcher.SpawnRocket(_targets[0]);
        Until(() => _targets[0].Hits.Count > 0);
        // The small rockets are in the air by now and must keep their damage without their
        // launcher.
        if (losesLauncher)
            launcher.Node.Destroy();
        _world.Play(5);
        // One big hit and three small ones: the small rockets don't split again, or more hits
        // would follow.
        Assert.Equal([10, 4, 4, 4], _targets[0].Hits.Select(hit => hit.Damage));
        Assert.Empty(_range.Node.Parent!.GetAllInChildren<RocketBullet>());
    }

    [Theory]
    [InlineData(5, 8)]
    [InlineData(0.3f, 2)]
    public void TheRocketBoosterFiresUntilItsEndOrThatOfTheBattle(float battleSeconds, int rockets)
    {
        Open("rocket", [5], reloadTime: 30);
        ((RocketWeapon)_range.Fired).RocketStats.ChangeRadius(10);
        Boost();
        _world.Play(battleSeconds);
        _range.Fired.OnGameFinished();
        // Time for rockets already launched to land. After 0.3 seconds of battle these are two,
        // and none may start after the end.
        _world.Play(4);
        Assert.Equal(rockets, _targets[0].Hits.Count);
        Assert.All(_targets[0].Hits, hit => Assert.True(hit is BoosterDamageData { BoosterType: BoosterType.RocketBooster, Damage: 50 }));
    }

    [Theory]
    [InlineData("plasma", 0, 0, 3)]
    [InlineData("plasma-5", 1, 2, 6)]
    public void EachBallOfAVolleyPassesThroughEveryEnemyOnce(string weapon, int more, int byChance, int volley)
    {
        Open(weapon, [3.2f, 4.2f, 5.2f], attackTime: 0.3f, reloadTime: 3);
        var gun = (PlasmaGunWeapon)_range.Fired;
        // For plasma-5 the volley is 3 + 1 more + 2 by a chance of 1 = 6 balls.
        gun.PlasmaGunBulletsHolder.SetBulletsCount(more);
        gun.PlasmaGunBulletsHolder.SetAdditionalBulletsCount(byChance, 1);
        // The first hit is due after 0.6 of the reload of 3 seconds, which is 1.8 at tempo 1.
        Assert.Equal(0.6f * 3 * gun.WeaponRandomSpeed, Until(() => _targets[0].Hits.Count > 0), 0.15f);
        Assert.Contains(gun.View.Drum.BodyLights, light => !light.IsActive);
        var places = new List<float>();
        // Subscribed once the first target is hit, to learn where the third one's damage is
        // reported: near himself, not at the muzzle or at the enemies before him.
        _targets[2].DamageComponent.OnDamageTaken += hit => places.Add(hit.DamagePosition.X);
        // Lets 0.3 seconds pass for each ball and 2 more for the flight: 2.9 at tempo 1 for three
        // balls.
        _world.Play((0.3f * volley + 2) * gun.WeaponRandomSpeed);
        Assert.Equal(_targets[2].Node.Position.X, places[0], 1f);
        Assert.All(_targets, target => Assert.Equal(volley, WeaponHits(_targets.IndexOf(target))));
        if (volley == gun.View.Drum.BodyLights.Count)
            Assert.All(gun.View.Drum.BodyLights, light => Assert.True(light.IsActive));
    }

    [Fact]
    public void ABallBurstsOnceWhereItMeetsTheRoad()
    {
        Open("plasma", [3]);
        var gun = (PlasmaGunWeapon)_range.Fired;
        gun.EndAttackFlow();
        _range.Targets.Clear();
        _range.Node.Position += new Vector2(0, 3);
        // From its raised place at (0.27, 3.69) this direction meets the road at x = 0.27 + 3.7 =
        // 3.97, about one unit past the target. With the list of targets empty the gun has nobody
        // to turn to.
        _range.Node.Right = new Vector2(3.7f, -3.69f);
        for (var shot = 1; shot <= 2; shot++)
        {
            gun.PlasmaGunBulletsHolder.ForceShoot();
            _world.Play(2);
            // The hits add up over both shots, so a ball that burst twice or not at all would
            // break the count.
            Assert.Equal(shot, _targets[0].Hits.Count(hit => hit is { Damage: 10, CurrentDamageType: DamageType.AOE }));
        }
    }

    [Fact]
    public void EachEnemyInABoxHasHisOwnLuckAndHisOwnPlace()
    {
        Open("boomerang", [2, 3.6f], critChance: 0.5f);
        var hits = _targets.ConvertAll(target =>
        {
            var taken = new List<(bool IsCritical, float Damage, float Aside)>();
            // The distance is taken at the moment of the hit, as the position may differ later.
            target.DamageComponent.OnDamageTaken += hit => taken.Add((hit.IsCritical, hit.Damage, hit.DamagePosition.X - target.Node.Position.X));
            return taken;
        });
        _world.Play(2);

        // Pairs the hits of both enemies in order. If one draw served the whole box, no pair could
        // differ.
        Assert.Contains(hits[0].Zip(hits[1]), pair => pair.First.IsCritical != pair.Second.IsCritical);
        // The enemies stand 1.6 apart, so less than 0.8 means that a hit lies nearer to its own
        // enemy than to the other.
        Assert.All(hits.SelectMany(taken => taken), hit => Assert.True(hit.Damage == (hit.IsCritical ? 15 : 10) && MathF.Abs(hit.Aside) < 0.8f));
    }

    [Fact]
    public void ALaserThatRestsLeavesTheHumOfAnotherAlone()
    {
        Open("laser", [5], attackTime: 30);
        // A second laser outside the range that never gets to attack. The first one's attack of 30
        // seconds keeps its hum on meanwhile.
        var resting = _world.Scenes.Active.Container!.Spawn<LaserWeapon>(_world.Assets.Template(BlockWeapons.Of, "laser"));
        Until(() => ((LaserWeapon)_range.Fired).InAttack);

        resting.EndAttackFlow();
        resting.Node.Destroy();
        _world.Play(1);
        // One voice is left, that of the laser still firing; ending its attack below must silence
        // it too.
        Assert.Equal(1, _world.Audio.Mixer.VoiceCount);

        _range.Fired.EndAttackFlow();
        _world.Play(1);
        Assert.Equal(0, _world.Audio.Mixer.VoiceCount);
    }

    /// <summary>
    /// Leaves out hits that carry other damage data, which also land in Hits.
    /// </summary>
    private int WeaponHits(int target) => _targets[target].Hits.Count(hit => hit is WeaponDamageData);

    /// <summary>
    /// Doesn't wait for the booster to end; the caller has to play the world on for it to run.
    /// </summary>
    private void Boost() => _range.Fired.BoosterComponent.Activate(_range.Fired.BoosterType).Forget();

    /// <summary>The seconds that it took.</summary>
    private float Until(Func<bool> happened)
    {
        // Counts at 60 frames a second, so 90 frames give 1.5. The test fails at the 600th frame,
        // after ten seconds, instead of looping forever.
        var frames = 0;
        for (; !happened(); _world.Frame())
            Assert.True(++frames < 600, "It did not happen.");
        return frames / 60f;
    }

    private void Open(string weapon, float[] distances, float attackTime = 1, float critChance = 0, float reloadTime = Reload)
    {
        _range = new FiringRange { Weapon = weapon, AttackTime = attackTime, ReloadTime = reloadTime, CritChance = critChance };
        // Targets are placed from the floor's origin and not from the mount, so a distance of 6 is
        // 5.73 from the weapon.
        var floor = new Node("Floor") { new Node("Mount") { _range }.At(0.27f, 0.69f) }.At(0, WorldConstants.Road1PosY);
        foreach (var distance in distances)
            floor.Add(RangeTarget.Build(_world, "plain").At(distance, 0));
        var camera = new CameraView();
        _world.Scenes.Open("Range", [new Node("Stage") { new BattleStage(camera) }, new Node("Camera") { camera }, floor, BattleStage.Road(WorldConstants.Road1PosY)]);
        // A list of its own, apart from _range.Targets: tests remove enemies from the weapon's
        // sight there and still count their hits here.
        _targets = floor.GetAllInChildren<RangeTarget>();
        // One frame has to run before tests use _range.Fired.
        _world.Frame();
    }
}
