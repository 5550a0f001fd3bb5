/*
 * Shows the victory title with its clip, sound and confetti, waits, and hides itself, all within
 * one awaited call to Cheer.
 */
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Rewards;

/// <summary>Calls out over the battle that the level is won.</summary>
public sealed class VictoryPanel : BaseWindow
{
    public const string Title = "ui/victory/01";

    private const float LeaveSeconds = 0.25f;

    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    public required Label TitleText { get; init; }

    public required ClipPlayer Animation { get; init; }

    public required IReadOnlyList<ParticleSystem> Confetti { get; init; }

    /// <summary>Ends when it is gone again.</summary>
    public async Task Cheer(float seconds)
    {
        TitleText.Text = _localization.Localize(Title);
        Show();
        Animation.Play();
        _audioService.PlaySound(UISoundType.Victory);
        foreach (var paper in Confetti)
            paper.Restart();
        // The time to leave is taken off the wait: Cheer(2) waits 1.75 seconds and then starts to
        // hide, so the caller gets roughly the time he asked for.
        await World.Waits.Seconds(seconds - LeaveSeconds, DestroyToken);
        await HideAsync();
    }
}
