namespace Zorvel.Framework.Startup;

/// <summary>What has gone wrong with the player's saves, settings and server. It waits here until it can be shown, and is told once.</summary>
public sealed class Notices
{
    public const string SaveWentBack = "ui/notice/saveWentBack";
    public const string SaveMended = "ui/notice/saveMended";
    public const string SaveUnread = "ui/notice/saveUnread";
    public const string PurchasesLost = "ui/notice/purchasesLost";
    public const string SaveLost = "ui/notice/saveLost";
    public const string SectionMended = "ui/notice/sectionMended";
    public const string SectionLost = "ui/notice/sectionLost";
    public const string OtherSave = "ui/notice/otherSave";
    public const string CannotSave = "ui/notice/cannotSave";
    public const string SettingsDamaged = "ui/notice/settingsDamaged";
    public const string ServerOfOtherBuild = "ui/notice/serverOfOtherBuild";
    public const string ServerKeyWrong = "ui/notice/serverKeyWrong";
    public const string AccountBanned = "ui/notice/accountBanned";
    public const string ServerUntrusted = "ui/notice/serverUntrusted";

    private readonly List<(string Key, string Subject)> _all = [];
    private int _told;

    public bool HasNews => _told < _all.Count;

    public static Notices Of(World world) => world.Shared(static _ => new Notices());

    /// <param name="key">Of the text.</param>
    /// <param name="subject">What it happened to.</param>
    public void Add(string key, string subject)
    {
        if (!_all.Contains((key, subject)))
            _all.Add((key, subject));
    }

    /// <summary>The subjects of each text.</summary>
    public ILookup<string, string> TakeNews()
    {
        var news = _all[_told..].ToLookup(static notice => notice.Key, static notice => notice.Subject);
        _told = _all.Count;
        return news;
    }
}
