using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Ui.Buttons;

namespace Zorvel.Ui.Buffs;

/// <summary>The offer of an evolution. A video deals other cards, once; only taking a card closes it.</summary>
public sealed class ChooseBuffPanel : BaseWindow
{
    private const float SecondsBetweenCards = 0.12f;

    [Inject] private readonly IBuffService _buffService = null!;
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    private IReadOnlyList<BuffInstance> _currentOfferedBuffs = [];

    public required Label Title { get; init; }

    public required Label DescriptionTitle { get; init; }

    public required Label RerollTitle { get; init; }

    public required DefaultRewardButton RewardRerollButton { get; init; }

    public required IReadOnlyList<ChooseBuffButton> Cards { get; init; }

    public required ExistBuffsUI ExistBuffs { get; init; }

    /// <summary>False while an offer waits.</summary>
    public bool IsBuffChosen { get; private set; } = true;

    /// <param name="cards">At least one, all of one weapon kind.</param>
    public void ShowBuffs(IReadOnlyList<BuffInstance> cards)
    {
        var weaponType = cards[0].Config.WeaponType;
        IsBuffChosen = false;
        ExistBuffs.Show(weaponType, _buffService.GetExistBuffs(weaponType));
        RewardRerollButton.Node.SetActive(_buffService.HasUnusedBuff(weaponType));
        Deal(cards, Delay);
        Show();
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        Title.Text = _localization.Localize(Localization.Ability.EVOLUTION);
        DescriptionTitle.Text = _localization.Localize(Localization.Ability.APPLIES_TO_ALL_WEAPON);
        RerollTitle.Text = _localization.Localize(Localization.MainUI.REROLL);
        RewardRerollButton.OnRewardReceivedEvent += OnRerollCalled;
        foreach (var card in Cards)
            card.OnClicked += () => OnBuffChosen(card);
    }

    private void Deal(IReadOnlyList<BuffInstance> cards, float delay)
    {
        _currentOfferedBuffs = cards;
        foreach (var (i, card) in Cards.Index())
        {
            card.Node.SetActive(i < cards.Count);
            if (i >= cards.Count)
                continue;
            card.SetData(cards[i]);
            card.Deal(delay + i * SecondsBetweenCards);
        }
        _audioService.PlaySound(UISoundType.RouletteWeaponSpawn, delay);
    }

    private void OnRerollCalled()
    {
        if (IsBuffChosen)
            return;
        RewardRerollButton.Node.SetActive(false);
        Deal(_buffService.GiveOutReroll(_currentOfferedBuffs), delay: 0);
    }

    private void OnBuffChosen(ChooseBuffButton chosen)
    {
        if (IsBuffChosen || !chosen.IsDealt)
            return;
        IsBuffChosen = true;
        RewardRerollButton.StopRewardLoading();
        _buffService.AddBuff(chosen.CurrentBuff);
        _audioService.PlaySound(BuffSoundType.BuffChosen);
        foreach (var card in Cards)
            card.Leave(isTaken: card == chosen);
        Hide();
    }
}

/// <inheritdoc/>
public sealed class BuffChoice(World world, Container container, IPanelService panelService) : IBuffChoice
{
    public async Task Show(IReadOnlyList<BuffInstance> cards)
    {
        var panel = await panelService.GetPanel<ChooseBuffPanel>(PanelName.ChooseBuffPanel, container);
        panel.ShowBuffs(cards);
        await world.Waits.Until(() => panel.IsBuffChosen, panel.DestroyToken);
    }
}
