/*
 * Fills one panel with an item's picture, rarity, description and effect, and can mark it as
 * better or worse. SetData leaves the arrows and the colour of the number as they were, so a
 * caller that compares items calls SetBetterStyle as well.
 */
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Services;
using Zorvel.Ui.Rewards;

namespace Zorvel.Shop.Inventory;

/// <summary>Tells what an item is and what it adds to the hero.</summary>
public sealed class PlayerStuffDescriptionView : UiComponent
{
    private static readonly Color Better = Color.Hex("8BE04E");
    private static readonly Color Worse = Color.Hex("FF6A55");

    [Inject] private readonly ILocalization _localization = null!;

    public required PlayerStuffPicture Picture { get; init; }

    public required Label RarityNameText { get; init; }

    public required Label DescText { get; init; }

    public required Label EffectDescText { get; init; }

    public required Label EffectNumText { get; init; }

    public required Node AttackIcon { get; init; }

    public required Node HealthIcon { get; init; }

    public required Node ArrowUp { get; init; }

    public required Node ArrowDown { get; init; }

    /// <summary>Holds <see cref="LevelUpText"/> and what leads to it.</summary>
    public required Node UpgradeValues { get; init; }

    public required Label LevelUpText { get; init; }

    /// <param name="next">What it would add one level higher.</param>
    public void SetData(PlayerStuffData item, long? next = null)
    {
        // The item must already have its Config: the ! checks nothing at run time, and a null
        // fails on the next line.
        var (config, rarity) = (item.Config!, item.Rarity());
        // Two cases only: damage is shown as attack, and any other buff type gets the health icon
        // and text.
        var isAttack = config.buffType == BuffType.damage;
        Picture.Show(item);
        RarityNameText.Text = _localization.GetStuffLocalization(item.stuffType, rarity.RarityType);
        RarityNameText.Color = Color.Hex(rarity.color);
        DescText.Text = _localization.Localize(config.rarityParameters.description);
        AttackIcon.SetActive(isAttack);
        HealthIcon.SetActive(!isAttack);
        EffectDescText.Text = _localization.Localize(isAttack ? Localization.Weapon.ATTACK : Localization.Inventory.HEALTH_SHORT);
        EffectNumText.Text = NumbersConverter.Convert(item.Effect());
        // Without next the block is hidden, so the 0 written into LevelUpText is not seen; a next
        // of 0 is not null and does show it.
        UpgradeValues.SetActive(next != null);
        LevelUpText.Text = NumbersConverter.Convert(next ?? 0);
    }

    /// <param name="gain">What the hero wins by it, compared with what he wears.</param>
    public void SetBetterStyle(long gain)
    {
        // Both arrows and the colour are set on each call, so nothing of an earlier comparison
        // stays; a gain of 0 hides both arrows and gives white.
        ArrowUp.SetActive(gain > 0);
        ArrowDown.SetActive(gain < 0);
        EffectNumText.Color = gain switch { > 0 => Better, < 0 => Worse, _ => Color.White };
    }
}
