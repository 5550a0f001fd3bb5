/*
 * Shows the worn items in their slots, dresses the portrait and writes the hero's health and
 * attack. ApplyStuff does all this from the list it is given; this class subscribes to no service,
 * so its owner must call it again after a change. A tap on a slot's cell opens SlotPopUp.
 */
using System.Globalization;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Equipment;
using Zorvel.Services;

namespace Zorvel.Shop.Inventory;

/// <summary>The hero between his four slots, and what they make of him.</summary>
public sealed class PlayerAppliedStuffWindow : UiComponent
{
    private const float LongestInFull = 9999;

    [Inject] private readonly PlayerStuffService _equipment = null!;
    [Inject] private readonly SlotService _slots = null!;
    [Inject] private readonly IHeroStats _hero = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public required IReadOnlyDictionary<PlayerStuffType, (PlayerStuffItemUI Cell, Label Level)> Slots { get; init; }

    public required HeroPortrait Portrait { get; init; }

    public required Label TotalHealthText { get; init; }

    public required Label TotalDamageText { get; init; }

    public required SlotPopUp SlotPopUp { get; init; }

    public void ApplyStuff(IReadOnlyList<PlayerStuffData> worn)
    {
        // Only kinds in the list are redrawn, and each needs an entry in Slots, or the lookup
        // throws.
        foreach (var item in worn)
        {
            var (cell, level) = Slots[item.stuffType];
            cell.SetData(item, _slots.IsReadyToUpgrade(item.stuffType));
            level.Text = $"{_localization.Localize(Localization.Menu.LEVEL)} {_slots.GetLevel(item.stuffType)}";
        }
        // Not awaited: the portrait has drawings to load, and the totals need not wait for them.
        Portrait.Wear(worn).Forget();
        ShowTotal(TotalHealthText, _hero.FullHealth);
        ShowTotal(TotalDamageText, _equipment.GetPlayerAttack());
    }

    public PlayerStuffItemUI? GetFirstReadySlot() =>
        Slots.Where(slot => _slots.IsReadyToUpgrade(slot.Key)).Select(static slot => slot.Value.Cell).FirstOrDefault();

    protected override void OnCreate()
    {
        foreach (var (cell, _) in Slots.Values)
            cell.OnItemClicked += SlotPopUp.Show;
    }

    private static void ShowTotal(Label label, float total)
    {
        // A total of 9999 is still written in full; only a larger one goes through
        // NumbersConverter.
        var text = total > LongestInFull ? NumbersConverter.Convert(total) : total.ToString("0", CultureInfo.InvariantCulture);
        // Compares texts, not numbers, so a step from 100.2 to 100.4 makes no bump; nor does
        // filling an empty label.
        if (label.Text != "" && label.Text != text)
            UITools.BigBumpScale(label.Node, 0, power: 0.3f);
        label.Text = text;
    }
}
