using System.Globalization;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services.Icons;

namespace Zorvel.Meta.Quests;

/// <summary>The strip that shows the current quest, at the same place at home and in a battle.</summary>
public sealed class DailyQuestPanel : BaseWindow
{
    private const float AppearDelay = 2.2f;
    private const float MoveSeconds = 0.7f;
    private const float MoveWay = 1000;

    [Inject] private readonly IIconService _iconService = null!;

    public event Action? OnClaimClicked;

    /// <summary>All that is seen; it slides while the panel keeps its place.</summary>
    public required RectNode Body { get; init; }

    public required CanvasGroup BodyGroup { get; init; }

    public required Label QuestGoal { get; init; }

    public required Label QuestChain { get; init; }

    public required Label RewardAmount { get; init; }

    public required Image RewardIcon { get; init; }

    public required BaseButton ClaimButton { get; init; }

    public bool CanClaim => ClaimButton.Node.ActiveSelf;

    /// <summary>From where the reward flies.</summary>
    public Node ExpSpawnPoint => RewardIcon.Node;

    /// <param name="quest">Its reward is shown.</param>
    /// <param name="localization">What is to be done, with the score.</param>
    public void UpdateDailyQuest(DailyQuestData quest, bool needAnimation, string localization, bool canClaim)
    {
        if (needAnimation)
            PlayAnimation();
        RewardIcon.Sprite = _iconService.GetCurrencyIconForReward(quest.CurrencyType);
        RewardAmount.Text = quest.RewardCount.ToString(CultureInfo.InvariantCulture);
        QuestGoal.Text = localization;
        if (canClaim && !CanClaim)
            UITools.BumpScale(ClaimButton.Node, 0);
        ClaimButton.Node.SetActive(canClaim);
    }

    public void FinishAnimation()
    {
        Body.KillTweens(complete: true);
        World.Tweens.Kill(BodyGroup, complete: true);
    }

    public void Localize(string currentChain) => QuestChain.Text = currentChain;

    public void ShowQuestsPanel() => Node.SetActive(true);

    public void HideQuestsPanel() => Node.SetActive(false);

    protected override void OnAwake() => ClaimButton.OnClicked += () => OnClaimClicked?.Invoke();

    /// <summary>Leaves the stage to the reward for a while, then slides in from the right.</summary>
    private void PlayAnimation()
    {
        FinishAnimation();
        BodyGroup.Alpha = 0;
        Body.AnchoredPosition = new(MoveWay, 0);
        Body.TweenAnchoredX(0, MoveSeconds).Ease(Ease.OutCubic).After(AppearDelay).InRealTime();
        BodyGroup.TweenAlpha(1, MoveSeconds).Ease(Ease.OutCubic).After(AppearDelay).InRealTime();
    }
}
