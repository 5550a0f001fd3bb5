using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Level;
using Zorvel.Offers;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Panels;
using Zorvel.Ui.Rewards;

namespace Zorvel.Modes;

/// <summary>Closes a lost attempt, whose coins the player keeps and may double, unless the program ends with it.</summary>
public sealed class LostAttempt(
    World world, IZorvelRuntimeService runtimeService, ModePanels panels, RunningBattle battle, InLevelCoinsService inLevelCoinsService,
    GeneralCoinsService generalCoinsService, CoinsX2Screen coinsX2Screen, OfferPopups offerPopups, IAudioService audioService, DefeatScene scene)
{
    /// <summary>How long a lost battle is seen before the popup that doubles its coins. Who gives up has nothing more to see.</summary>
    private const float DelayBeforeShowX2PopUp = 2.25f;

    /// <summary>Ends behind the curtain.</summary>
    /// <param name="x2Placement">Of the video that doubles the coins; none if it is not to be offered.</param>
    /// <param name="counted">Called once the battle has been seen to its end.</param>
    public async Task Close(string? x2Placement, Action? counted = null)
    {
        runtimeService.Level.Tower.Mover.Stop();
        using var payout = new LostAttemptPayout(inLevelCoinsService, generalCoinsService);
        inLevelCoinsService.RefreshTotalAmount();
        if (!battle.WasGivenUp)
            await scene.Play(DelayBeforeShowX2PopUp);
        audioService.PlaySound(UISoundType.Defeat);
        inLevelCoinsService.RefreshTotalAmount();
        counted?.Invoke();
        runtimeService.CurrentEnemiesController.CanSpawnCurrencyAfterKill = false;
        if (x2Placement != null && !world.IsOver && inLevelCoinsService.CoinsInCurrentAttempt > 0)
            await coinsX2Screen.Show(x2Placement, extra => inLevelCoinsService.AddCoinsInCurrentAttempt(extra, isConversion: false));
        // One that comes as he spends his last ticket stops the game, and behind the curtain nobody could close it.
        await offerPopups.UntilAllClosed(CancellationToken.None);
        await panels.FinalCurtain.ShowAsync();
        scene.Clear();
    }
}

/// <summary>Puts the coins of a lost attempt into the wallet, also those that are still in the air or come on top, until it is disposed.</summary>
internal sealed class LostAttemptPayout : IDisposable
{
    private readonly InLevelCoinsService _attempt;
    private readonly GeneralCoinsService _wallet;
    private int _paid;

    public LostAttemptPayout(InLevelCoinsService attempt, GeneralCoinsService wallet)
    {
        (_attempt, _wallet) = (attempt, wallet);
        PayUpTo(attempt.CoinsInCurrentAttempt);
        attempt.OnCoinsInCurrentAttemptUpdated += PayUpTo;
    }

    public void Dispose() => _attempt.OnCoinsInCurrentAttemptUpdated -= PayUpTo;

    private void PayUpTo(int coins)
    {
        if (coins <= _paid)
            return;
        _attempt.SaveCoinsInCurrentAttempt();
        _wallet.AddWithoutVisual(coins - _paid);
        _paid = coins;
    }
}
