/*
 * Checks how a gun chooses, keeps and gives up its target. The tests offer targets to one
 * SmoothRotation while time is played, and read from its angle whom it follows.
 */
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Tests.Weapons;

public sealed class AimTests : IDisposable
{
    private readonly WeaponBench _bench = new();
    private readonly SmoothRotation _rotation = new() { RotateSpeedToHealthableTarget = 1 };

    public AimTests() => _bench.World.Scenes.Put(new Node("Gun") { _rotation });

    public void Dispose() => _bench.Dispose();

    [Fact]
    public void KeepsToAnEnemyForASecondUnlessItDies()
    {
        // Seen from the gun at the origin these lie at 45 and 315 degrees, so the angle tells them
        // apart.
        var (above, below) = (_bench.Victim(3, 3), _bench.Victim(3, -3));
        _rotation.SetTarget(above);
        _bench.Play(0.9f, () => _rotation.SetTarget(below));
        Assert.Equal(45, _rotation.Node.Rotation, 0.1f);
        // 1.1 seconds have passed now, so the hold on the first target is over.
        _bench.Play(0.2f, () => _rotation.SetTarget(below));
        Assert.Equal(315, _rotation.Node.Rotation, 0.1f);

        // A death ends the hold at once; no time is played before the next check.
        below.ForceKill();
        _rotation.SetTarget(above);
        Assert.Equal(45, _rotation.Node.Rotation, 0.1f);
    }

    [Fact]
    public void RestsOnWhenAFormerTargetDies()
    {
        var enemy = _bench.Victim(3, 3);
        _rotation.SetTarget(enemy);
        _rotation.DisableAiming();
        enemy.ForceKill();

        // Turned away by hand, so that the return to 0 can be seen.
        _rotation.Node.Rotation = 10;
        _bench.Play(0.5f, static () => { });
        Assert.Equal(0, _rotation.Node.Rotation);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 1)]
    [InlineData(5, 2)]
    public void ProposesOneOfTheFirstEnemies(int enemies, int last)
    {
        var all = Enumerable.Range(0, enemies).Select(place => _bench.Victim(place)).ToList();
        // A hundred draws make it practically certain that each candidate comes up, and the set
        // then shows that no later enemy does.
        var proposed = Enumerable.Range(0, 100).Select(_ => all.IndexOf((Gameplay.Victim)WeaponTargetsController.GetRandomTarget(all))).ToHashSet();
        Assert.Equal(Enumerable.Range(0, last + 1), proposed.Order());
    }
}
