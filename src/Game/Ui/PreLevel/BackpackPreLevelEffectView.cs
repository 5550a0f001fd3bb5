using System.Globalization;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.PreLevel;

/// <summary>The backpack comes and pours its coins into the counter.</summary>
public sealed class BackpackPreLevelEffectView : UiComponent
{
    public const string AppearClip = "appear";
    public const string HideClip = "hide";

    private const float CountSeconds = 0.33f;

    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly GeneralCoinsService _generalCoinsService = null!;

    public required CanvasGroup CanvasGroup { get; init; }

    public required Label Count { get; init; }

    public required ClipPlayer Animation { get; init; }

    /// <summary>The wallet holds the coins already. Ends when the backpack is gone and the coins have landed.</summary>
    public async Task PlayAnimation(int goldCount)
    {
        var haveLanded = false;
        Count.Text = Write(goldCount);
        await World.Waits.Seconds(0.25f, DestroyToken);
        CanvasGroup.Alpha = 1;
        _audioService.PlaySound(UISoundType.BackpackAppearance, delay: 0.15f);
        await Play(AppearClip);
        await World.Waits.Seconds(0.1f, DestroyToken);
        _audioService.PlaySound(UISoundType.BackpackGoldTransfer, delay: 0.15f);
        _ = Count.DoCounter(goldCount, 0, CountSeconds);
        await World.Waits.Seconds(0.05f, DestroyToken);
        _generalCoinsService.SpawnCoinAfterLevel(Count.Node.Position, goldCount, () => haveLanded = true, PositionType.world);
        await World.Waits.Seconds(0.35f, DestroyToken);
        await Play(HideClip);
        CanvasGroup.Alpha = 0;
        await World.Waits.Until(() => haveLanded, DestroyToken);
    }

    protected override void OnCreate() => CanvasGroup.Alpha = 0;

    private static string Write(long count) => count.ToString(CultureInfo.InvariantCulture);

    private Task Play(string clip)
    {
        Animation.Play(clip);
        return World.Waits.Until(() => !Animation.IsPlaying, DestroyToken);
    }
}
