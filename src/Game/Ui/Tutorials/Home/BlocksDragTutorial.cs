using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Ui.Tutorials;

/// <summary>Teaches that blocks can be carried: by a hand until the player has done so, and by the narrator when he buys a fourth one.</summary>
public sealed class BlocksDragTutorial : UiComponent
{
    private const int LeastBlocks = 4;
    private const int HintedBlock = 2;

    private static readonly Vector2 WheelsBelow = new(0, 0.2f);

    [Inject] private readonly IConfigService _configService = null!;
    [Inject] private readonly TutorialService _tutorialService = null!;
    [Inject] private readonly TowerBlocksService _blocksService = null!;
    [Inject] private readonly NarrativeTutorialPanelService _narrator = null!;

    private Tower? _tower;
    private bool _narrativeTutorShown;
    private bool _isSpeaking;

    /// <summary>The hand that lifts a block.</summary>
    public required Canvas TutorialObject { get; init; }

    /// <summary>Up and down, beside the hand: while the narrator speaks, and always where there is none.</summary>
    public required Node Arrows { get; init; }

    /// <summary>Set when the other lessons of this visit are over.</summary>
    public bool AllowBlockingTutor { get; set; }

    private List<Block> Blocks => _tower!.Blocks.List;

    private bool IsDue => !_tutorialService.IsBlockWasDragged && Blocks.Count >= LeastBlocks;

    public void Activate(Tower tower)
    {
        Deactivate();
        _tower = tower;
        _blocksService.OnBlockAdded += TryShowNarrativeTutorial;
    }

    public void Deactivate()
    {
        _blocksService.OnBlockAdded -= TryShowNarrativeTutorial;
        AllowBlockingTutor = false;
        TutorialObject.Node.SetActive(false);
        SendNarratorAway();
    }

    /// <summary>Every frame.</summary>
    public void ShowHint(bool isBlockHeld)
    {
        var isNeeded = IsDue && !isBlockHeld;
        if (isNeeded)
            TutorialObject.Node.Position = Blocks[HintedBlock].Bounds.Center;
        TutorialObject.Node.SetActive(isNeeded);
        // Without her the hand stays while popups open, so it lies below them.
        TutorialObject.Order = _isSpeaking ? (int)UILayerOrder.TutorialHand : (int)PanelLayer.OverScreen;
        Arrows.SetActive(_isSpeaking || !_configService.NarrativeTutorialEnabled);
    }

    /// <summary>The player has moved or sold a block.</summary>
    public void Complete()
    {
        _tutorialService.IsBlockWasDragged = true;
        SendNarratorAway();
    }

    protected override void OnDestroy() => _blocksService.OnBlockAdded -= TryShowNarrativeTutorial;

    private void SendNarratorAway()
    {
        if (_isSpeaking)
            _narrator.TryHidePanel();
    }

    private void TryShowNarrativeTutorial()
    {
        if (_configService.NarrativeTutorialEnabled && _tutorialService.IsWelcomeTutorialPassed && AllowBlockingTutor && IsDue && !_narrativeTutorShown)
            ShowNarrativeTutorial().Forget();
    }

    private async Task ShowNarrativeTutorial()
    {
        _narrativeTutorShown = _isSpeaking = true;
        var area = TutorialLabel.Lift(Node, UILayerOrder.BlocksDragAreaSortingOrder);
        using var tower = new LiftedActor(_tower!.Node, UILayerOrder.BlocksDragAreaSortingOrder - 1);
        await _narrator.ShowPanel(TutorialState.BlocksDrag, beside: new Bounds(_tower.Node.Position - WheelsBelow, _tower.Player.TopPos.Position));
        _isSpeaking = false;
        area?.DestroyTutorialCanvas();
    }
}
