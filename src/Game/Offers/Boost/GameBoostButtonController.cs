/*
 * Ties the boost button of a battle to the state of the boost. BeginBattle attaches the handlers,
 * switches the rule on and starts the wait for the lesson; EndBattle undoes this and cancels,
 * through _battle, whatever still waits. In between, taps change the boost through GameBoostRule
 * or GameBoostService, and the events of both come back here to redraw the button. When the rule
 * reports the end of the trial, the popup that sells the boost follows after a delay.
 */
using Zorvel.Config;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Pauses;
using Zorvel.Services.Audio;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Panels;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Offers.Boost;

/// <summary>The boost as a battle shows it: its button, the lesson about that, and the popup at the end of the trial.</summary>
public sealed class GameBoostButtonController(
    World world, GameBoostService boost, GameBoostRule rule, GameBoostPanelController panelController, ModePanels panels,
    IConfigService configService, TutorialService tutorials, IAudioService audioService, OfferPopups popups) : IDisposable
{
    private CancellationTokenSource? _battle;

    private GameBoostButton Button => panels.GamePanel.GameBoostButton;

    private bool IsUndisturbed => !TimeScaleService.IsGamePaused && !popups.WouldDisturb;

    public void BeginBattle()
    {
        _battle = new CancellationTokenSource();
        Button.Node.SetActive(boost.CanShowOffer() || boost.IsOfferActive());
        Button.OnClicked += OnBoostButtonClicked;
        boost.OnOfferBought += OnSpeedChanged;
        boost.OnTimerUpdated += OnTimerUpdated;
        rule.OnTrialEnded += OnTrialEnded;
        // The handlers go on first, because EnableBoost can start the trial's timer, whose ticks
        // reach this class through OnTimerUpdated.
        rule.EnableBoost();
        UpdateButton();
        TryStartTutor(_battle.Token).Forget();
    }

    /// <summary>Nothing that was still to come stops the screens that follow a battle.</summary>
    public void EndBattle()
    {
        // Null means that no battle is running, so Dispose after EndBattle does nothing.
        if (_battle == null)
            return;
        _battle.CancelAndDisposeSafe();
        _battle = null;
        Button.OnClicked -= OnBoostButtonClicked;
        boost.OnOfferBought -= OnSpeedChanged;
        boost.OnTimerUpdated -= OnTimerUpdated;
        rule.OnTrialEnded -= OnTrialEnded;
        rule.DisableBoost();
        if (Exists(Button))
            Button.Node.SetActive(false);
    }

    public void Dispose() => EndBattle();

    private void OnBoostButtonClicked()
    {
        if (boost.IsOfferActive())
        {
            rule.NextStep();
            // NextStep raises no event, unlike ActivateOffer, so the effect and the button are
            // brought up to date by hand.
            OnSpeedChanged();
        }
        else if (!tutorials.IsGameBoostTutorialCompleted || boost.IsTrialActive())
        {
            // Set before the trial starts, so that a lesson still waiting in TryStartTutor finds
            // it and gives up.
            tutorials.IsGameBoostTutorialCompleted = true;
            boost.ActivateOffer();
        }
        else
        {
            panelController.CreateOfferPanel(isForceOpened: false);
        }
    }

    private void OnSpeedChanged()
    {
        if (boost.IsSwitchedOn)
            panels.GamePanel.GameBoostEffect.Play();
        else
            panels.GamePanel.GameBoostEffect.Stop();
        UpdateButton();
    }

    /// <summary>
    /// A paid boost has its PassedTime at the maximum, so IsTrialActive is false and the button
    /// does not show it as a trial.
    /// </summary>
    private void UpdateButton() => Button.ChangeButtonState(boost.IsSwitchedOn, boost.IsSwitchedOn && boost.IsTrialActive(), boost.CurrentSpeed());

    private void OnTimerUpdated(bool isOver, TimeSpan timeRemaining)
    {
        // The last tick brings zero or less, which is not shown; OnTrialEnded redraws the button
        // then.
        if (!isOver)
            Button.UpdateTimer(timeRemaining);
    }

    private void OnTrialEnded()
    {
        UpdateButton();
        OfferAfterTrial(_battle!.Token).Forget();
    }

    private async Task OfferAfterTrial(CancellationToken token)
    {
        await world.Waits.Seconds(configService.GameBoostOfferConfig.DelayAfterEnd, token);
        await world.Waits.Until(() => IsUndisturbed, token);
        panelController.CreateOfferPanel(isForceOpened: true);
    }

    /// <summary>The trial begins however the player leaves the lesson.</summary>
    private async Task TryStartTutor(CancellationToken token)
    {
        if (tutorials.IsGameBoostTutorialCompleted || boost.IsOfferActive() || !boost.CanTeachOffer())
            return;
        await world.Waits.RealSeconds(configService.GameBoostOfferConfig.OfferAfterSeconds, token);
        await world.Waits.Until(() => IsUndisturbed && tutorials.CanTeach(Button.Node), token);
        if (tutorials.IsGameBoostTutorialCompleted)
            return;
        tutorials.IsGameBoostTutorialCompleted = true;
        await Teach();
        // A tap during the lesson may have started the trial already.
        if (!boost.IsOfferActive())
            boost.ActivateOffer();
    }

    private async Task Teach()
    {
        audioService.PopupFilterSounds();
        try
        {
            await tutorials.Teach(new Lesson(Button.Node) { PausesGame = true });
        }
        finally
        {
            audioService.PopupDisableFilter();
        }
    }
}
