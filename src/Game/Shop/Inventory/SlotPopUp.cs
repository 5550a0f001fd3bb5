/*
 * Shows the slot that a given item belongs to, with its level, its costs and two buttons that
 * raise it. Show keeps the item and fills the labels through SetData; a click goes through
 * Upgrade, which raises the slot and then runs SetData again, so the numbers are read anew from
 * the services. The level belongs to the kind of item and not to the single item, since
 * SlotService is asked by kind alone.
 */
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Equipment;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Rewards;
using Zorvel.Ui.Widgets;

namespace Zorvel.Shop.Inventory;

/// <summary>Raises the slot of a worn item, by one level or as far as the player can pay.</summary>
public sealed class SlotPopUp : BaseWindow
{
    [Inject] private readonly SlotService _slots = null!;
    [Inject] private readonly StuffDesignsService _designs = null!;
    [Inject] private readonly DustCurrencyService _dust = null!;
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    /// <summary>
    /// Null until the first Show; Upgrade does nothing until then.
    /// </summary>
    private PlayerStuffData? _item;

    /// <summary>The window without the shade around it.</summary>
    public required Node Frame { get; init; }

    public required Label SlotNameTitle { get; init; }

    public required Label LvlNumText { get; init; }

    public required PlayerStuffDescriptionView Description { get; init; }

    public required Image DrawingImage { get; init; }

    public required Label DesignsNumText { get; init; }

    public required Label DustNumText { get; init; }

    public required BaseButton LevelUpButton { get; init; }

    public required BaseButton MaxLevelButton { get; init; }

    public required Label MaxLevelTitle { get; init; }

    public void Show(PlayerStuffData item)
    {
        SetData(item);
        Show();
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        // The two buttons differ only in the call that they hand to Upgrade; all that follows the
        // raise is shared.
        LevelUpButton.OnClicked += () => Upgrade(kind => _slots.UpgradeSlotSingle(kind));
        MaxLevelButton.OnClicked += () => Upgrade(kind => _slots.UpgradeSlotMax(kind));
    }

    private void Upgrade(Action<PlayerStuffType> raise)
    {
        if (_item == null)
            return;
        raise(_item.stuffType);
        _audioService.PlaySound(UISoundType.SmallReward);
        // Filled again after the raise, so that the level, the costs and the state of the buttons
        // are those of the new level.
        SetData(_item);
        UITools.BigBumpScale(Description.Picture.Node, 0);
        UITools.BigBumpScale(LvlNumText.Node, 0, power: 0.3f);
    }

    private void SetData(PlayerStuffData item)
    {
        _item = item;
        var kind = item.stuffType;
        SlotNameTitle.Text = _localization.NameOf(kind);
        LvlNumText.Text = $"{_localization.Localize(Localization.Menu.LEVEL)}{_slots.GetLevel(kind)}";
        Description.SetData(item, item.GetEffectForNextLevel());
        DrawingImage.Sprite = _designs.GetSmallSprite(kind);
        DesignsNumText.Text = CostText.Plain(_designs.GetAmount(kind), _slots.DesignsNeedToUpgrade(kind));
        DustNumText.Text = CostText.Shortened(_dust.Amount, _slots.DustNeedToUpgrade(kind));
        var isAtMaxLevel = _slots.IsAtMaxLevel(kind);
        MaxLevelTitle.Text = _localization.Localize(isAtMaxLevel ? Localization.Inventory.MAX_LEVEL : Localization.Inventory.TO_THE_MAX);
        // Both buttons take their state from the same test. At the top level the single step is
        // hidden altogether, while the other keeps its place and MaxLevelTitle changes its text.
        MaxLevelButton.SetActiveState(_slots.IsReadyToUpgrade(kind));
        LevelUpButton.SetActiveState(_slots.IsReadyToUpgrade(kind));
        LevelUpButton.Node.SetActive(!isAtMaxLevel);
    }
}
