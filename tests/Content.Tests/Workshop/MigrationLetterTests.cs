using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Mail;

namespace Zorvel.Content.Tests.Workshop;

public sealed class MigrationLetterTests : IDisposable
{
    private readonly PlayedGame _game = new();

    public MigrationLetterTests() => _game.PlayUntil("enters ZorvelGameLoopState");

    private GeneralProgressService Progress => _game.Get<GeneralProgressService>();

    private List<LetterData> Letters => _game.Get<LocalLetterService>().Letters;

    private (long Gems, long Gears, int Items) Wealth =>
        (_game.Get<HardCurrencyService>().Amount, _game.Get<GearsCurrencyService>().Amount, _game.Get<IHeroProgress>().Model.Stuff.Count);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_new_player_who_wins_his_first_attempt_gets_no_letter_and_skips_no_boss()
    {
        _game.WinLevel();
        _game.GoHome();

        Assert.Equal((2, 0), (Progress.LevelShowNumber, Progress.BossLevelGlobalIndex));
        Assert.Empty(Letters);
    }

    [Theory]
    [InlineData(2, 5, 250 + 35 + 40 + 45, 30 + 35 + 40, "Close")]
    [InlineData(2, 5, 250 + 35 + 40 + 45, 30 + 35 + 40, "Claim", "Claim")]
    [InlineData(5, 5, 250, 0, "Close")]
    [InlineData(6, 6, 0, 0)]
    public void An_old_save_is_credited_the_bosses_that_it_lacks_and_paid_once(int bosses, int credited, int gems, int gears, params string[] taps)
    {
        (Progress.LevelIndex, Progress.LevelShowNumber, Progress.BossLevelIndex) = (10, 11, bosses);
        _game.Get<IWeaponProgress>().Model.IgGlobalLevelingMigrated = false;
        var before = Wealth;
        Lose();
        // The mark is never saved without the letter.
        Assert.Equal((true, taps.Length > 0), (_game.Get<IWeaponProgress>().Model.IgGlobalLevelingMigrated, Letters.Count == 1));
        var items = Letters.Sum(static letter => letter.LetterCustom!.Rewards!.PlayerStuffDatas.Count);

        var hand = _game.Hand;
        foreach (var button in taps)
        {
            _game.Play(4);
            hand.Tap(button);
        }
        _game.Play(2);

        Assert.Equal(credited, Progress.BossLevelGlobalIndex);
        Assert.Equal(credited > bosses, items > 0);
        Assert.Equal((before.Gems + gems, before.Gears + gears, before.Items + items), Wealth);
        Assert.Empty(Letters);
        if (taps.Length > 0)
            PutAwayAnotherLetter(hand);
    }

    [Fact]
    public void Two_letters_come_one_after_the_other_and_each_pays_its_own()
    {
        (Progress.LevelIndex, Progress.LevelShowNumber) = (10, 11);
        _game.Get<IWeaponProgress>().Model.IgGlobalLevelingMigrated = false;
        _game.Get<ICommonProgress>().Model.ProfileData.IsProfileMigrated = false;
        Lose();
        var (hand, letters) = (_game.Hand, Letters);
        Assert.Equal(2, letters.Count);

        foreach (var letter in letters.Select(static letter => letter.LetterCustom!))
        {
            _game.Play(4);
            var owed = Wealth.Gems + letter.Rewards!.CurrencyRewards.Single(static reward => reward.CurrencyType == CurrencyType.HardCurrency).Count;
            Assert.Equal(letter.Description, _game.Panel<MailPopup>().Description.Text);
            hand.Tap("Close");
            _game.Play(1);
            Assert.Equal(owed, Wealth.Gems);
        }

        Assert.Empty(Letters);
    }

    private void PutAwayAnotherLetter(PlayerHand hand)
    {
        var before = Wealth;
        var gift = new RewardData { CurrencyRewards = [new() { CurrencyType = CurrencyType.Gears, Count = 1 }] };
        _game.Panel<MailPanel>().ShowCustomLetter(_game.Get<LocalLetterService>().AddLetterReward(gift, "", ""));
        _game.Play(1);
        hand.Tap("Close");
        _game.Play(1);
        Assert.Equal(before, Wealth);
    }

    private void Lose()
    {
        _game.LoseAttempt();
    }
}
