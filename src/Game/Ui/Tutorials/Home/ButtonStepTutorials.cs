using Zorvel.Data;
using Zorvel.Services.Analytics;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Ui.Tutorials;

/// <summary>
/// The lessons of the buttons that sell for coins. Each waits until the player can afford its ware, comes once, and not at all
/// if he has bought one by himself. They answer false if he left the lesson.
/// </summary>
public sealed class ButtonStepTutorials
{
    private const float Applause = 0.9f;

    private readonly TutorialService _tutorials;

    public ButtonStepTutorials(TutorialService tutorials, CoinPurchases purchases)
    {
        _tutorials = tutorials;
        purchases.OnPaid += Complete;
    }

    public Task<bool> TeachAddBlock(AddBlockButton button) =>
        Teach(_tutorials.IsBuyBlockClicked ? null : button.Node, TutorialState.BuyBlock, () => _tutorials.IsBuyBlockClicked = true);

    /// <summary>It lasts for as long as he can afford another step.</summary>
    public Task<bool> TeachEnergy(UpgradeEnergySpeedButton button) =>
        Teach(_tutorials.IsUpgradeEnergyClicked ? null : button.Node, TutorialState.UpgradeEnergy, () => _tutorials.IsUpgradeEnergyClicked = true, () => button.IsLocked);

    public Task<bool> TeachBuyWeapon(IEnumerable<BuyWeaponButton> buttons)
    {
        var saw = _tutorials.IsBuyWeaponClicked ? null : buttons.FirstOrDefault(static button => button is { WeaponType: WeaponType.Saw, IsVisibleAndInteractable: true });
        return Teach(saw?.Node, TutorialState.WeaponBuy, () => _tutorials.IsBuyWeaponClicked = true);
    }

    public Task<bool> TeachEvolution(IEnumerable<UpgradeWeaponButton> buttons)
    {
        var ready = _tutorials.IsWeaponEvoUpgradeClicked ? null : buttons.FirstOrDefault(static button => button is { IsReadyForEvo: true, IsVisibleAndInteractable: true });
        return Teach(ready?.Node, TutorialState.EvoWeapon, OnEvolutionBought);
    }

    public void OnEvolutionBought() => _tutorials.IsWeaponEvoUpgradeClicked = true;

    private async Task<bool> Teach(Node? button, TutorialState says, Action complete, Func<bool>? until = null)
    {
        if (button == null || !_tutorials.CanTeach(button))
            return true;
        var isDone = await _tutorials.Teach(new Lesson(button) { Says = says, BubbleTap = BubbleTap.ShowsHand, Until = until, Applause = Applause });
        complete();
        return isDone;
    }

    private void Complete(string place)
    {
        if (place == SoftCurrencyOutcomePlaces.AddBlock)
            _tutorials.IsBuyBlockClicked = true;
        else if (place == SoftCurrencyOutcomePlaces.AddWeapon)
            _tutorials.IsBuyWeaponClicked = true;
        else if (place == SoftCurrencyOutcomePlaces.UpgradeEnergy)
            _tutorials.IsUpgradeEnergyClicked = true;
    }
}
