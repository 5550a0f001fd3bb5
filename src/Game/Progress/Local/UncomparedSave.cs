namespace Zorvel.Progress.Local;

/// <summary>
/// Notes that this device's save began anew, lost sections or belonged to another account, and was not compared with the account's copy
/// since. Until then it takes that copy's place only if it has come further without what was paid here, or as far on another server.
/// The note never leaves the device.
/// </summary>
public sealed class UncomparedSave(World world)
{
    private const string Key = "UncomparedSave";
    private const string AccountKey = "ComparedAccount";
    private const string ServerKey = "ComparedServer";

    /// <summary>Stands for what an older version did not note.</summary>
    private const string Unknown = "?";

    private string _account = "";
    private string _server = "";

    public IReadOnlyList<ProgressType> LostSections =>
        [.. Enum.GetValues<ProgressType>().IntersectBy(world.Storage.GetText(Key).Split(' '), static section => section.ToString())];

    /// <summary>An older version also noted a meeting with another account, which shows without that.</summary>
    private bool IsNoted => LostSections.Count > 0 || (world.Storage.Has(Key) && !world.Storage.Has(AccountKey));

    private bool IsOfOtherAccount => world.Storage.GetText(AccountKey, _account) != _account;

    /// <summary>A save that began anew belongs to none until it has met a second account: it may be older than what that holds.</summary>
    private bool IsOfOtherServer => world.Storage.GetText(ServerKey, Unknown) is not "" and var server && server != _server;

    /// <param name="lost">None for a save that began anew.</param>
    public void Note(params IEnumerable<ProgressType> lost) => world.Storage.Set(Key, string.Join(' ', LostSections.Union(lost)));

    /// <summary>To be called before a comparison with this account's copy.</summary>
    /// <param name="server">It is the same with or without a usual port or a last slash, and its key is never noted.</param>
    public void Meet(string account, Uri? server) =>
        (_account, _server) = (account, server?.GetComponents(UriComponents.SchemeAndServer, UriFormat.UriEscaped) ?? "");

    /// <summary>The save has been compared with the copy of the account that it met, or has become that copy.</summary>
    public void Forget()
    {
        world.Storage.Delete(Key);
        if (!IsOfOtherServer && !IsOfOtherAccount)
            return;
        world.Storage.Set(ServerKey, world.Storage.Has(AccountKey) ? _server : "");
        world.Storage.Set(AccountKey, _account);
    }

    /// <summary>Whether the account's copy has come further than the device's.</summary>
    public CompareResult Compare(ISectionSource account, ISectionSource device)
    {
        var remote = ProgressMeasure.Of(account);
        if (!IsNoted && !IsOfOtherAccount)
            return remote.CompareTo(ProgressMeasure.Of(device));
        var local = ProgressMeasure.Of(new MendedSource(account, device, LostSections));
        var result = remote.CompareTo(local with { Purchases = Math.Min(local.Purchases, remote.Purchases) });
        // What was earned on one server since the last won level, the other cannot have.
        return result == CompareResult.Equal && (IsNoted || !IsOfOtherServer) ? CompareResult.Bigger : result;
    }

    /// <summary>The device's save with the account's sections in place of the lost ones.</summary>
    private sealed class MendedSource(ISectionSource account, ISectionSource device, IReadOnlyList<ProgressType> lost) : ISectionSource
    {
        public T? GetDataOfType<T>(ProgressType progressType) where T : class, IModelProgress =>
            (lost.Contains(progressType) ? account : device).GetDataOfType<T>(progressType);
    }
}
