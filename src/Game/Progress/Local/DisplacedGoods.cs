namespace Zorvel.Progress.Local;

/// <summary>
/// The payments and letters that had paid into a copy of the save before another took its place. What the save lacks is given again.
/// The note never leaves the device.
/// </summary>
public sealed class DisplacedGoods(World world, IShopProgress shopProgress)
{
    private const string PaymentsKey = "DisplacedPayments";
    private const string LettersKey = "DisplacedLetters";

    /// <summary>To be called before the one takes the place of the other, in the same frame.</summary>
    public void Note(ShopModel? displaced, ShopModel? winner)
    {
        Add(PaymentsKey, displaced?.GrantedTransactions, winner?.GrantedTransactions);
        Add(LettersKey, displaced?.GrantedLetters, winner?.GrantedLetters);
    }

    /// <summary>The store's ids of those that the save still lacks; the others are forgotten.</summary>
    public string[] MissingPayments() => StillMissing(PaymentsKey, shopProgress.Model.GrantedTransactions);

    /// <summary>The same for the letters.</summary>
    public string[] MissingLetters() => StillMissing(LettersKey, shopProgress.Model.GrantedLetters);

    private void Add(string key, List<string>? had, List<string>? has) => Keep(key, [.. Noted(key).Union((had ?? []).Except(has ?? []))]);

    private string[] StillMissing(string key, List<string>? has) => Keep(key, [.. Noted(key).Except(has ?? [])]);

    private string[] Noted(string key) => world.Storage.GetText(key).Split('\n', StringSplitOptions.RemoveEmptyEntries);

    private string[] Keep(string key, string[] ids)
    {
        if (!ids.SequenceEqual(Noted(key)))
            world.Storage.Set(key, string.Join('\n', ids));
        return ids;
    }
}
