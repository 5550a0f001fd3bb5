/*
 * Shows the badge while letters are enabled in the config and the cloud or the local service has
 * an unclaimed one.
 */
using Zorvel.Config;
using Zorvel.Progress.Server;

namespace Zorvel.Ui.Mail;

/// <summary>Marks the way to a letter that has not paid yet.</summary>
public sealed class MailBadge : Component
{
    [Inject] private readonly IConfigService _configService = null!;
    [Inject] private readonly CloudLetterService _cloudLetterService = null!;
    [Inject] private readonly LocalLetterService _localLetterService = null!;

    public required Node Badge { get; init; }

    protected override void OnCreate()
    {
        _cloudLetterService.OnDataUpdated += Refresh;
        _localLetterService.OnDataUpdated += Refresh;
        // The events only report later changes, so the first state has to be read here.
        Refresh();
    }

    protected override void OnDestroy()
    {
        // Both services would otherwise go on calling Refresh for a badge whose node is gone.
        _cloudLetterService.OnDataUpdated -= Refresh;
        _localLetterService.OnDataUpdated -= Refresh;
    }

    private void Refresh() =>
        Badge.SetActive(_configService.LetterEnabled && (_cloudLetterService.HasUnclaimedLetters || _localLetterService.HasUnclaimedLetters));
}
