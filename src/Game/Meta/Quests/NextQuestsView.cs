using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.Meta.Quests;

/// <summary>Takes the place of the quests on the home screen once those of the day are done, and tells when the next come.</summary>
public sealed class NextQuestsView : UiComponent
{
    private const float FadeSeconds = 0.5f;

    [Inject] private readonly IDailyQuestService _quests = null!;
    [Inject] private readonly IDailyQuestProgress _progress = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public required Node Body { get; init; }

    public required CanvasGroup BodyGroup { get; init; }

    public required Label Text { get; init; }

    protected override void OnCreate() => _quests.OnTimerUpdated += Tell;

    protected override void OnDestroy() => _quests.OnTimerUpdated -= Tell;

    private void Tell(bool isOver, TimeSpan remaining)
    {
        var isDayDone = !isOver && _progress.CurrentQuestNumber > _quests.QuestsCount;
        if (isDayDone && !Body.ActiveSelf)
        {
            BodyGroup.Alpha = 0;
            BodyGroup.TweenAlpha(1, FadeSeconds).InRealTime();
        }
        Body.SetActive(isDayDone);
        if (isDayDone)
            Text.Text = $"{_localization.Localize(Localization.Menu.NEXT_QUESTS)} {LocalizationUtility.GetNormalizedTimer(remaining, _localization, needSeconds: true)}";
    }
}
