using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Currencies;

namespace Zorvel.Content.Tests.Modes;

public sealed class NestCoinsTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void The_killing_hit_pays_the_remaining_shares_of_the_nest_that_it_fells(int stage)
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        var progress = game.Get<LevelProgressService>();
        progress.CurrentStageIndex = stage;
        progress.ForceInvokePassesDistance();
        var nest = game.Level.EnemyTowers[stage];
        var tenth = nest.HealthComponent.CurrentFullHealth.Value / 10;
        var coins = new List<float>();
        game.Get<InLevelCoinsService>().OnAddCoins += (_, amount, _) => coins.Add(amount);

        nest.TakeDamage(new WeaponDamageData(WeaponType.Saw, DamageType.DirectHit) { Damage = 1.7f * tenth });
        nest.TakeDamage(new WeaponDamageData(WeaponType.Saw, DamageType.DirectHit) { Damage = 8.5f * tenth });
        game.Play(1.5f);

        // One share, nine shares, and the reward for the fall.
        Assert.Equal(3, coins.Count);
        Assert.Contains(coins, amount => Math.Abs(amount - 9 * coins.Min()) < 0.01f);
    }
}
