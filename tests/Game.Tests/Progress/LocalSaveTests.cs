using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Progress.Local;
using Zorvel.Progress.Server;

namespace Zorvel.Tests.Progress;

public sealed class LocalSaveTests : IDisposable
{
    private readonly SavedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_change_is_stored_at_once_and_waits_for_the_cloud()
    {
        _game.Begin();
        var transactions = _game.Get<ProgressTransactionService>();
        transactions.ClearTransaction(ProgressType.Battle);
        var currencies = _game.Get<ICurrencyProgress>();

        currencies.SetAmount(CurrencyType.Gears, 4, GameMode.Classic);
        currencies.SetAmount(CurrencyType.Gears, 5, GameMode.Classic);

        Assert.Contains("\"Gears\":5", _game.Storage.GetText("Currency"));
        Assert.Same(currencies.Model, transactions.ComposeTransactions()[ProgressType.Currency]);
        Assert.False(transactions.ComposeTransactions().ContainsKey(ProgressType.Battle));
    }

    [Fact]
    public void An_unreadable_section_starts_anew_and_its_text_is_kept()
    {
        _game.Storage.Set("Battle", "{\"LevelShowNumber\":80,");
        _game.Storage.Set("Currency", """{"Hard":70,"Unknown":1}""");
        _game.Storage.Set("Common", """{"ProfileData":null,"IsRateUsShown":1}""");

        _game.Begin();
        _game.Get<IBattleProgress>().SetLevelShowNumber(2);

        Assert.Contains("\"LevelShowNumber\":2", _game.Storage.GetText("Battle"));
        Assert.Equal("{\"LevelShowNumber\":80,", _game.Storage.GetText("Battle unreadable 1"));
        Assert.Equal(70, _game.Get<ICurrencyProgress>().GetAmount(CurrencyType.HardCurrency, GameMode.Boss));
        Assert.Equal(1, _game.Get<ICommonProgress>().GetProfileLevel());
        Assert.Single(_game.Log, line => line.Contains("The saved section Battle cannot be read"));
    }

    [Theory]
    [InlineData("""[{"Id":"bad","LetterCustom":{"Rewards":{"CurrencyRewards":[{"currencyTyp":1}]}}},{"Id":"good"}]""", "good new")]
    [InlineData("""[null,7,"text",[],{"Id":"good","CollectablesModel":null}]""", "good new")]
    [InlineData("""[{"Id":"torn""", "new")]
    public void A_letter_that_cannot_be_read_costs_no_other_and_is_kept(string stored, string left)
    {
        _game.Storage.Set(LocalLetterService.LETTER_KEY, stored);
        var mail = new LocalLetterService(_game.World);

        mail.AddLetterReward("new", new RewardData(), "", "");

        Assert.Equal(left.Split(' '), mail.Letters.Select(letter => letter.Id));
        Assert.All(mail.Letters, letter => Assert.Empty(letter.CollectablesModel.CollectablesArray));
        Assert.Equal(stored, _game.Storage.GetText("LocalLetters unreadable 1"));
    }
}
