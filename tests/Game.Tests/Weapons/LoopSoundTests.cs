/*
 * Checks sounds that last as long as weapons attack. Machine guns and flamethrowers report their
 * start and stop through Add and Remove, while the saw calls again for each cut. The bench shows
 * the result: Loop.Volume for the running loop and Audio.Played for single sounds. Surplus Remove
 * calls check that a count does not fall below zero.
 */
using Zorvel.Services.Audio;

namespace Zorvel.Tests.Weapons;

public sealed class LoopSoundTests : IDisposable
{
    private readonly WeaponBench _bench = new();
    private readonly WeaponLoopSounds _sounds;

    public LoopSoundTests() => _sounds = _bench.World.Container.Resolve<WeaponLoopSounds>();

    public void Dispose() => _bench.Dispose();

    [Fact]
    public void ASawIsLoudAsLongAsItCutsAndDiesAwayAfterwards()
    {
        for (var cut = 0; cut < 5; cut++)
        {
            // Each cut renews the full volume; without that the loop would be silent after 0.6
            // seconds.
            _sounds.SawAudioController.PlaySawSound();
            _bench.Play(0.2f);
            Assert.Equal(1, _bench.Loop.Volume);
        }
        // 0.2 + 0.25 = 0.45 seconds since the last cut, in the middle of the fading.
        _bench.Play(0.25f);
        Assert.InRange(_bench.Loop.Volume, 0.3f, 0.7f);
        _bench.Play(0.15f);
        Assert.Equal(0, _bench.Loop.Volume);
    }

    [Fact]
    public void OneFireIsHeardForAllMachineGunsUntilTheLastStops()
    {
        var guns = _sounds.MachineGunAudioController;
        guns.AddAttackingMachineGuns();
        guns.AddAttackingMachineGuns();
        _bench.Play(0.5f);
        Assert.InRange(_bench.Audio.Played.Count, 4, 5);
        guns.RemoveAttackingMachineGuns();
        _bench.Play(0.5f);
        // One gun adds as many shots in half a second as two did before, so the rate does not
        // depend on their number.
        Assert.InRange(_bench.Audio.Played.Count, 8, 9);

        guns.RemoveAttackingMachineGuns();
        // One more than there are guns: if the count went to -1, the Add below would not start the
        // fire again.
        guns.RemoveAttackingMachineGuns();
        _bench.Play(0.2f);
        var shots = _bench.Audio.Played.Count;
        _bench.Play(0.5f);
        Assert.Equal(shots, _bench.Audio.Played.Count);
        guns.AddAttackingMachineGuns();
        Assert.Equal(shots + 1, _bench.Audio.Played.Count);
    }

    [Fact]
    public void FrostGivesWayToTheBoosterAndComesBackAlsoWhenAGunStops()
    {
        var guns = _sounds.CryoFlameAudioController;
        guns.AddAttackingFlamethrower();
        guns.AddAttackingFlamethrower();
        guns.AddAttackingFlamethrower();
        guns.ChangeBoosterState(true);
        Assert.Equal(1, _bench.Loop.Volume);
        // The booster alone left the volume at 1; only this stop silences the loop.
        guns.RemoveAttackingFlamethrower();
        Assert.Equal(0, _bench.Loop.Volume);
        guns.ChangeBoosterState(false);
        guns.RemoveAttackingFlamethrower();
        // One gun still fires and the booster is over, so the loop is back.
        Assert.Equal(1, _bench.Loop.Volume);
        guns.RemoveAttackingFlamethrower();
        // The fourth stop for three guns must not play the end sound a second time.
        guns.RemoveAttackingFlamethrower();
        Assert.Equal(0, _bench.Loop.Volume);
        Assert.Single(_bench.Audio.Played, "CryoFlameAttackEnd");
    }

    [Fact]
    public void FlamesEndWithTheLastOfThem()
    {
        var flames = _sounds.FlamethrowerAudioController;
        flames.AddAttackingFlamethrower();
        flames.AddAttackingFlamethrower();
        flames.RemoveAttackingFlamethrower();
        Assert.DoesNotContain("FlamethrowerFinish", _bench.Audio.Played);
        flames.RemoveAttackingFlamethrower();
        // A third stop for two flames; the finish must still be heard only once.
        flames.RemoveAttackingFlamethrower();
        Assert.Single(_bench.Audio.Played, "FlamethrowerFinish");
    }
}
