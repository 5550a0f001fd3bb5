using System.Numerics;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Battle;

/// <summary>Calls out over the battle that the level is won.</summary>
public sealed class VictoryPanel : BaseWindow
{
    public const string Title = "ui/victory/01";

    private const float LeaveSeconds = 0.25f;

    /// <summary>What the hero takes as he leaps for joy, in world units above his feet.</summary>
    private const float LeapHeight = 3;

    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    private Vector2? _usualPlace;

    public required Label TitleText { get; init; }

    public required RectNode Banner { get; init; }

    public required ClipPlayer Animation { get; init; }

    public required IReadOnlyList<ParticleSystem> Confetti { get; init; }

    /// <summary>Ends when it is gone again.</summary>
    public async Task Cheer(Node hero, float seconds)
    {
        MakeRoomFor(hero);
        TitleText.Text = _localization.Localize(Title);
        Show();
        Animation.Play();
        _audioService.PlaySound(UISoundType.Victory);
        foreach (var paper in Confetti)
            paper.Restart();
        await World.Waits.Seconds(seconds - LeaveSeconds, DestroyToken);
        await HideAsync();
    }

    /// <summary>On a high tower he would leap behind the title, which then stands under his feet.</summary>
    private void MakeRoomFor(Node hero)
    {
        Banner.AnchoredPosition = _usualPlace ??= Banner.AnchoredPosition;
        var (title, feet) = (Banner.WorldBounds, hero.Position.Y);
        if (feet + LeapHeight > title.Bottom)
            Banner.Position += new Vector2(0, feet - title.Top);
    }
}
