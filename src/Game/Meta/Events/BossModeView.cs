using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Enemies;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Widgets;

namespace Zorvel.Meta.Events;

/// <summary>The card of the next boss: his poster, his wounds, his rewards and the ways to him.</summary>
public sealed class BossModeView : UiComponent
{
    private const float FadedAlpha = 0.4f;

    [Inject] private readonly ILocalization _localization = null!;

    private BossButtonType _buttonType;

    public required Label TitleText { get; init; }

    public required BossPoster Poster { get; init; }

    public required BossHealthBar DamageProgress { get; init; }

    public required BaseButton PlayButton { get; init; }

    public required Label PlayButtonTitle { get; init; }

    /// <summary>The keys that the player holds.</summary>
    public required Label PlayButtonAttempts { get; init; }

    public required CanvasGroup AttemptsGroup { get; init; }

    /// <summary>Lies over the play button while there is no key.</summary>
    public required Node WaitingLook { get; init; }

    /// <summary>How much of the day has passed, at whose end keys come.</summary>
    public required ProgressBar KeyProgressSlider { get; init; }

    public required BaseButton AdsButton { get; init; }

    public required Label AdsButtonAttempts { get; init; }

    public required Node AdsImageRoot { get; init; }

    public required UITicketsGroup TicketsGroup { get; init; }

    /// <summary>Each shows one count of the rewards, on the card or in its tooltip.</summary>
    public required IReadOnlyList<(TooltipElement Element, Func<BossRewardPreview, int> Count)> Rewards { get; init; }

    public async Task Initialize(string title, NextBoss boss)
    {
        TitleText.Text = title;
        var config = boss.Level.BossConfig;
        if (!await Poster.Show(config))
            return;
        DamageProgress.Present(config, boss.MaxHealth);
        DamageProgress.ShowDamage(boss.ReceivedDamage);
    }

    public void UpdateRewardPreview(BossRewardPreview preview)
    {
        foreach (var (element, count) in Rewards)
            element.UpdateCountAndActiveStatus(count(preview));
    }

    public void SetupButton(BossButtonType bossButtonType, int keysAttempt, int adsMax, int maxKeys)
    {
        _buttonType = bossButtonType;
        var hasKeys = bossButtonType == BossButtonType.Keys;
        PlayButtonAttempts.Text = $"{keysAttempt}/{maxKeys}";
        AttemptsGroup.Alpha = hasKeys ? 1 : FadedAlpha;
        WaitingLook.SetActive(!hasKeys);
        AdsButton.Node.SetActive(!hasKeys && bossButtonType != BossButtonType.Timer);
        AdsButtonAttempts.Text = $"+{adsMax}";
        AdsImageRoot.SetActive(bossButtonType == BossButtonType.Ads);
        TicketsGroup.Node.SetActive(bossButtonType == BossButtonType.AdsWithTickets);
        if (hasKeys)
            (PlayButtonTitle.Text, KeyProgressSlider.Value) = (_localization.Localize(Localization.MainUI.PLAY), 1);
    }

    /// <summary>Only a player without keys waits.</summary>
    public void UpdateTimer(string timeRemaining, float slider)
    {
        if (_buttonType != BossButtonType.Keys)
            (PlayButtonTitle.Text, KeyProgressSlider.Value) = (timeRemaining, slider);
    }
}
