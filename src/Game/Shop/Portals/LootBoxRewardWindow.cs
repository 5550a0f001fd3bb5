using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services;

namespace Zorvel.Shop.Portals;

/// <summary>Where the portal is opened, again and again if the player likes. It sleeps while it is closed.</summary>
public sealed class LootBoxRewardWindow : BaseWindow
{
    private const float BarSeconds = 0.4f;

    /// <summary>How much white keeps a dark rarity's name readable before the night.</summary>
    private const float Paleness = 0.4f;

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly ILocalization _localization = null!;

    private LootRoller.Haul? _haul;

    public required Label Title { get; init; }

    public required LootReveal Reveal { get; init; }

    public required RollButtons RollButtons { get; init; }

    public required LootBoxProgressView ProgressView { get; init; }

    public required BaseButton SkipAnimationButton { get; init; }

    /// <summary>Counts what is not shown.</summary>
    public required Label MoreText { get; init; }

    /// <summary>Seen, with the sign that it stands on, when the roll has overfilled the inventory.</summary>
    public required Label SurplusText { get; init; }

    /// <summary>Names the rarity of a piece that comes alone.</summary>
    public required Label RarityText { get; init; }

    public bool IsOpen => _haul != null;

    private LootRoller Roller => field ??= _container.Create<LootRoller>();

    /// <summary>Ends when all is revealed; a skip, another roll or closing cancels it.</summary>
    /// <param name="refreshCallback">Called after every roll.</param>
    public Task StartFlow(PortalRoll roll, Action refreshCallback)
    {
        if (!IsOpen)
            ProgressView.Refresh();
        var haul = Roller.Roll(roll);
        refreshCallback();
        if (haul == null)
            return Task.CompletedTask;
        Open(roll.PortalType);
        _haul = haul;
        RollButtons.Refresh(roll.PortalType, again => StartFlow(again, refreshCallback).Forget());
        SkipAnimationButton.Node.SetActive(true);
        (MoreText.Text, RarityText.Text) = ("", "");
        ShowSurplus("");
        return Reveal.Play(haul.Shown);
    }

    public override void Hide(Action? callback = null)
    {
        Reveal.Skip();
        RollButtons.StopRewardLoading();
        _haul = null;
        base.Hide(() =>
        {
            Reveal.Clear();
            Node.SetActive(false);
            callback?.Invoke();
        });
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        SkipAnimationButton.OnClicked += Reveal.Skip;
        Reveal.OnEnded += OnRevealed;
    }

    private void Open(PortalType portalType)
    {
        Title.Text = _localization.Localize(portalType == PortalType.Items ? Localization.Menu.SUMMON_EQUIPMENT : Localization.Menu.SUMMON_SKILLS);
        ProgressView.Node.SetActive(portalType == PortalType.Items);
        if (IsOpen)
            return;
        Node.SetActive(true);
        HideImmediately();
        Show();
    }

    private void OnRevealed()
    {
        SkipAnimationButton.Node.SetActive(false);
        ProgressView.Refresh(BarSeconds);
        if (_haul is { More: > 0 and var more })
            MoreText.Text = _localization.Localize(Localization.MainUI.AND_MORE_ITEMS, more);
        if (_haul is { Shown: [var only] })
            (RarityText.Text, RarityText.Color) = (only.Caption, Color.Lerp(only.Color, Color.White, Paleness));
        ShowSurplus(_haul?.Surplus ?? "");
    }

    private void ShowSurplus(string text)
    {
        SurplusText.Text = text;
        SurplusText.Node.Parent!.SetActive(text != "");
    }
}
