using Zorvel.Services.Currencies;

namespace Zorvel.Services.Currencies;

/// <summary>Puts the coins of a lost attempt into the wallet, also those that are still in the air or come on top, until it is disposed.</summary>
public sealed class LostAttemptPayout : IDisposable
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
