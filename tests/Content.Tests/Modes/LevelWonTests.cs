/*
 * Tests LevelWonService by itself, with a running game behind it but simple screens in place of
 * the real ones. Chest and Conversion finish at once and write what they are given, or what the
 * wallet holds at that moment, into the shared Screens record. The tests start a flow without
 * awaiting it, play the game on and then read the record.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Tests.Modes;

public sealed class LevelWonTests : IDisposable
{
    private readonly PlayedGame _game = new();
    private readonly Screens _screens;
    private readonly LevelWonService _levelWon;

    public LevelWonTests()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _screens = new(_game.Get<DustCurrencyService>());
        // The container supplies the remaining dependencies, so the service works on the same
        // wallet as the game.
        _levelWon = _game.Get<Container>().Create<LevelWonService>(new Chest(_screens), new Conversion(_screens));
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_reward_is_the_players_before_he_sees_it()
    {
        _levelWon.StageChestFlow(null).Forget();
        _levelWon.StageChestFlow(new RewardData { CurrencyRewards = [new() { CurrencyType = CurrencyType.Dust, Count = 7 }] }).Forget();
        _game.Play(1);

        // One entry shows that the null reward opened no screen. Its value of 7 shows that the
        // dust was paid before the screen was asked to show it.
        Assert.Equal([7L], _screens.DustWhenShown);
    }

    [Fact]
    public void All_coins_of_a_won_level_are_counted_and_its_tower_is_gone()
    {
        _game.Get<InLevelCoinsService>().AddCoinsInCurrentAttempt(30, false);
        var tower = _game.Level.Tower;

        _levelWon.ConversionFlow(generalCoins: 120, energyCost: 15, showNarrativeTutor: false).Forget();
        _game.Play(4);

        // 30 from the attempt, 120 from the wallet and 15 for energy make 165, in a single
        // showing.
        Assert.Equal([165L], _screens.Totals);
        Assert.False(tower.Get<TowerViewComponent>()!.Chassis.Node.IsActive);
    }

    private sealed record Screens(DustCurrencyService Dust)
    {
        public List<long> DustWhenShown { get; } = [];

        public List<long> Totals { get; } = [];
    }

    private sealed class Chest(Screens screens) : IRewardsScreen
    {
        public Task Show(RewardData rewards, ChestType? chestType)
        {
            // Has to be read inside Show: read after the flow, the amount would be 7 even if it
            // were paid too late.
            screens.DustWhenShown.Add(screens.Dust.Amount);
            return Task.CompletedTask;
        }

        public Task UntilTaken() => Task.CompletedTask;
    }

    private sealed class Conversion(Screens screens) : IConversionScreen
    {
        public Task Show(int backpackCoins, long totalCoins)
        {
            screens.Totals.Add(totalCoins);
            return Task.CompletedTask;
        }
    }
}
