/*
 * Checks how long the tasks returned by reward screens and the weapon roulette stay open. Each
 * test plays the scripted game into the battle loop, starts a screen without awaiting it, and
 * reads the state of its task after a set playing time.
 */
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Ui.Rewards;
using Zorvel.Ui.Roulette;

namespace Zorvel.Content.Tests.Ui;

public sealed class ScreenWaitTests : IDisposable
{
    private readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Whoever_waits_for_a_screen_is_let_go_when_it_ends_with_its_mode()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        Task[] waiting =
        [
            _game.Get<RewardsScreen>().Show(new RewardData { NoAdsTimeSpan = TimeSpan.FromDays(1) }, chestType: null),
            _game.Get<ConversionScreen>().Show(backpackCoins: 10, totalCoins: 100),
            _game.Get<CoinsX2Screen>().Show("ad_rewarded_x2", static _ => { }),
            _game.Get<WeaponRoulette>().Show([]),
        ];
        _game.Play(3);
        // None may have ended by itself, or the cancellation below would prove nothing.
        Assert.DoesNotContain(waiting, static task => task.IsCompleted);

        _game.Get<IPanelService>().DestroyModePanels();
        _game.Play(0.1f);

        // Cancelled, not completed: a waiting caller is released without taking the closed screen
        // for a finished one.
        Assert.All(waiting, static task => Assert.True(task.IsCanceled));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void New_weapons_stay_longer_for_a_player_who_may_swap_them(bool knowsAll)
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        if (knowsAll)
            _game.Get<IWeaponProgress>().Model.KitStatic.alreadyUsedTypes = [.. WeaponTypes.All];
        var isDealt = _game.Get<WeaponRoulette>().Show([_game.Get<IWeaponLevelKitService>().GetWeaponsOfDistance(WeaponDistanceType.close)[0]]);

        _game.Play(6);
        // A player who has used all types gets between six and seven seconds, another at most six.
        Assert.Equal(!knowsAll, isDealt.IsCompleted);
        _game.Play(1);
        Assert.True(isDealt.IsCompleted);
    }
}
