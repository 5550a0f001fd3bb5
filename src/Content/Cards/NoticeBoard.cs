using Zorvel.Framework.Startup;
using Zorvel.Framework.Vexo;

namespace Zorvel.Content.Cards;

/// <summary>Shows the notices on a card, as soon as the loading screen is gone.</summary>
public sealed class NoticeBoard : Component, IUpdate
{
    private Notices _notices = null!;
    private Task _shown = Task.CompletedTask;

    public void Update()
    {
        if (!_notices.HasNews || !_shown.IsCompleted || LoadingScreenComponent.Instance != null)
            return;
        _shown = InfoCard.Show(World, VexoKit.getLocalizedString("ui/notice/title"), "", [.. _notices.TakeNews().Select(TextOf)]);
        _shown.Forget();
    }

    protected override void OnCreate()
    {
        Node.KeepForever();
        _notices = Notices.Of(World);
    }

    private static string TextOf(IGrouping<string, string> notice) =>
        VexoKit.getLocalizedString(notice.Key, string.Join(", ", notice.Select(NameOf).Distinct()));

    /// <summary>A subject is the key of a name, or a name that is the same in all languages.</summary>
    private static string NameOf(string subject) => VexoKit.hasLocalizedMessage(subject) ? VexoKit.getLocalizedString(subject) : subject;
}
