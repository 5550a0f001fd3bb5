using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;

namespace Zorvel.Tests.Gameplay;

public sealed class EnemyTowerTests : IDisposable
{
    private readonly World _world = new();

    public EnemyTowerTests() => TestTower.BindServices(_world.Container);

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(false, 1, 3000)]
    [InlineData(false, 3, 3630)]
    [InlineData(true, 3, 777)]
    public void Its_health_grows_with_stage_and_level_or_follows_the_player(bool isAdaptive, int level, float health)
    {
        var config = StandIn.For<IConfigService>(
            ("get_AdaptiveBalanceEnabled", () => isAdaptive),
            ("get_EnemyBaseHpConfig", static () => new EnemyBaseHpConfig { StartHealth = 1000, HealthUpCoef = 1.1f }));
        var enemies = StandIn.For<IEnemyConfigService>((nameof(IEnemyConfigService.GetTowerCoef), static (int _) => 1f));
        var balance = StandIn.For<IAdaptiveBalanceService>((nameof(IAdaptiveBalanceService.GetTowerHp), static (int stage) => stage * 259f));

        var factory = new EnemyTowerFactory(_world.Container, config, enemies, balance, null!);

        Assert.Equal(health, factory.GetTowerHp(2, level), 0.1f);
    }

    [Fact]
    public void It_begins_where_it_was_put_until_its_walls_have_faded()
    {
        var tower = _world.Container.Spawn<EnemyTower>(new Template("Nest", Build));
        tower.InitHealth(100);
        tower.Node.SetActive(false);
        tower.Activate(12);
        Assert.Equal((new Vector2(12 + CloseRange.Overhang, 0), true), (tower.Node.Position, tower.IsActivated));

        tower.TakeDamage(new DamageData(100, DamageType.DirectHit));
        Play(3);
        Assert.True(tower.Node.IsActive);
        Assert.InRange(tower.Shadow.Alpha, 0.2f, 0.8f);
        Play(5);
        Assert.Equal((false, false), (tower.Node.IsActive, tower.IsActivated));
    }

    private static Node Build()
    {
        var (back, front, shadow) = (new SortingGroup(), new SortingGroup(), new SpriteView());
        var target = new BoxCollider { Size = Vector2.One, IsTrigger = true };
        return new Node
        {
            new EnemyTower { BackWall = back, TopWall = front, Shadow = shadow },
            new HealthComponent(), new EntityDamageComponent(), new DamageColliderComponent { DamageCollider = target }, new HealthableView(),
            target, shadow,
            new Node("Back") { back }, new Node("Front") { front, new SpriteView() },
        };
    }

    private void Play(int frames)
    {
        for (; frames > 0; frames--)
            _world.Frame();
    }
}
