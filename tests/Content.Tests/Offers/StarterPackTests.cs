using Zorvel.Content.Tests.Shop;
using Zorvel.Data;
using Zorvel.Desktop.Store;
using Zorvel.Framework.Pauses;
using Zorvel.Gameplay.Equipment;
using Zorvel.Offers;
using Zorvel.Offers.StarterPack;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Tests.Offers;

public sealed class StarterPackTests : IDisposable
{
    private readonly Customer _customer = new();

    public StarterPackTests() => _customer.Allow(PopupStep.StarterPack);

    private bool HasButton => _customer.Game.All<StarterPackOfferButton>() is not [];

    private long Designs => Enum.GetValues<PlayerStuffType>().Sum(kind => _customer.Game.Get<StuffDesignsService>().GetAmount(kind));

    public void Dispose() => _customer.Dispose();

    [Theory]
    [InlineData(2, new[] { 1, 1, 2, 3, 4, 4, 5, 7 }, new[] { 4, 7 })]
    [InlineData(3, new[] { 1, 1, 1, 2 }, new[] { 1 })]
    [InlineData(7, new[] { 1, 2, 2, 3 }, new[] { 2 })]
    public void It_comes_once_before_some_early_levels(int reachedStage, int[] visits, int[] popups)
    {
        _customer.Game.Get<GeneralProgressService>().MaxReachedLogicalStage = reachedStage;

        Assert.Equal(popups, visits.Where(level =>
        {
            _customer.ComeTo(level);
            return _customer.Refuse();
        }).ToList());
    }

    [Fact]
    public void It_ends_120_hours_after_its_first_popup()
    {
        Assert.False(HasButton);
        _customer.ComeTo(4);
        _customer.Refuse();
        _customer.Wait(100);
        _customer.ComeTo(7);
        Assert.True(_customer.Refuse());
        _customer.Wait(19.9);
        Assert.True(HasButton);

        _customer.Wait(0.1);

        Assert.False(HasButton);
        _customer.ComeTo(10);
        Assert.Null(_customer.Popup());
    }

    [Fact]
    public void Its_close_button_comes_late_but_also_while_the_game_stands_still()
    {
        _customer.ComeTo(4);
        var close = _customer.Popup()!.CloseButton;
        TimeScaleService.PauseGame();
        Assert.False(close.IsVisibleAndInteractable);

        _customer.Game.Play(Offered.Patience);

        Assert.Equal((true, 1), (close.IsVisibleAndInteractable, close.CanvasGroup.Alpha));
    }

    [Fact]
    public void Bought_from_its_button_it_gives_what_it_shows_and_is_gone()
    {
        _customer.Game.Get<StarterPackService>().StartTimer(1);
        _customer.Game.Play(0.5f);
        var (dust, designs) = (_customer.Game.Get<DustCurrencyService>().Amount, Designs);
        _customer.Tap("Starter pack offer");
        Assert.True(_customer.Popup()!.CloseButton.IsVisibleAndInteractable);
        Assert.Equal(["2.5K", "50"], _customer.Game.All<PrizeTile>().Where(tile => tile.Node.GetInParents<OfferPanel>() != null).Take(2).Select(tile => tile.Amount.Text));
        _customer.Store.Answer = StoreAnswer.No;
        _customer.Tap("Buy");
        _customer.Game.Play(1);

        _customer.Store.Answer = StoreAnswer.Yes;
        _customer.Tap("Buy");

        _customer.TakeRewards(10);
        Assert.Equal((2500, 50), (_customer.Game.Get<DustCurrencyService>().Amount - dust, Designs - designs));
        Assert.Equal((null, false), (_customer.Popup(), HasButton));
    }
}
