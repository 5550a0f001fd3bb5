using Zorvel.Content.Tests.Modes;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Tests.Level;

public sealed class BreakingBlockTests
{
    [Fact]
    public void A_breaking_block_throws_its_attacker_back()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        game.LoseAttempt();
        game.Get<TowerBlocksService>().AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
        game.StartBattle();
        SimpleEnemy? biter = null;
        for (var second = 0; second < 60 && biter == null; second++)
        {
            game.Play(1);
            biter = game.All<SimpleEnemy>().FirstOrDefault(enemy => enemy.EnemyAttacker.InAttackNow);
        }
        biter!.HealthComponent.SetMaxHealth(1e6f);
        var before = Gap();

        game.Level.Tower.Blocks.List[0].ForceKill();
        game.Play(0.4f);

        Assert.InRange(Gap() - before, 0.3f, 3);

        float Gap() => biter.Node.Position.X - game.Level.Tower.Node.Position.X;
    }
}
