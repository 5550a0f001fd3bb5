using Zorvel.Framework.Panels;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.Meta;

/// <summary>Finds a good moment to ask the player for a rating, once.</summary>
public sealed class RateUsService(
    World world, IPanelService panelService, ICommonProgress commonProgress, GeneralProgressService generalProgressService, ILevelStages stages)
    : IInitializable
{
    private static readonly PanelName[] OfferPanels =
        [PanelName.NoAdsTicketsOfferPanel, PanelName.StarterPackOfferPanel, PanelName.EvoPackOfferPanel, PanelName.TicketsOfferPanel];

    private bool _stageCompleted;

    private bool WasShown
    {
        get => commonProgress.Model.IsRateUsShown != 0;
        set
        {
            commonProgress.Model.IsRateUsShown = value ? 1 : 0;
            commonProgress.SaveData(true);
        }
    }

    public void Initialize() => stages.OnStageCompleted += _ => _stageCompleted = true;

    /// <summary>Ends when the question is gone, and tells whether it was asked.</summary>
    public async Task<bool> TryShowAfterStageCompleted()
    {
        if (!_stageCompleted || generalProgressService.LevelShowNumber != 1 || WasShown || OfferPanels.Any(panelService.IsPanelExist))
            return false;

        var panel = await panelService.GetPanel<RateUsPanel>(PanelName.RateUsPanel);
        panel.Show();
        await world.Waits.While(() => Exists(panel));
        return WasShown = true;
    }
}
