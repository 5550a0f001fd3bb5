using Zorvel.Data;
using Zorvel.Framework.States;
using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Modes.Boss;

/// <summary>The home screen of the boss mode: the player builds its tower, and then fights or goes back. Neither costs a key.</summary>
public sealed class ZorvelBossPreLevelState(
    ModePanels panels, HomeScene home, IAudioService audioService, ModeChange modeChange)
    : State, IRestartableState
{
    private const string GetCoinsPlacement = "ad_rewarded_getCoinsBoss";

    private ZorvelBossPreLevelPanel Panel => panels.BossPreLevelPanel;

    public override async Task Enter()
    {
        await base.Enter();
        audioService.PlayMainMenuMusic();
        audioService.PauseMusic();
        home.Offer(Panel, GetCoinsPlacement);
        home.Reveal();
        await home.ProcessCoinsAfterLevel(untilLanded: false, CancellationTokenSource.Token);
        Panel.StartButton.OnClicked += StartLevel;
        Panel.BackButton.OnClicked += ExitGameMode;
    }

    public override Task Exit()
    {
        StopListening();
        home.Leave(Panel);
        return base.Exit();
    }

    public void Restart() => StateMachine.EnterState<ZorvelBossDebugRestartState>();

    private void StartLevel()
    {
        audioService.PlaySound(UISoundType.BossStart);
        StateMachine.EnterState<ZorvelBossStartLevelState>();
    }

    private void ExitGameMode()
    {
        StopListening();
        modeChange.To(GameMode.Classic).Forget();
    }

    private void StopListening()
    {
        Panel.StartButton.OnClicked -= StartLevel;
        Panel.BackButton.OnClicked -= ExitGameMode;
    }
}
