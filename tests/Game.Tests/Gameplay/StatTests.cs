/*
 * Checks how a float Stat combines its modifiers, and that a preview leaves it alone. Each test
 * starts from a base of 0 and lets a LevelModifier supply the main amount, so the expected numbers
 * can be worked out by hand.
 */
using Zorvel.Gameplay.Stats;

namespace Zorvel.Tests.Gameplay;

public sealed class StatTests
{
    [Fact]
    public void Modifiers_apply_by_group_and_the_newest_of_a_class_takes_the_place_of_the_last()
    {
        var attack = new Stat<float>(0);
        attack.AddModifier(new WeaponDamageMultiplier(1.2f));
        attack.AddModifier(new LevelModifier(100));
        Assert.Equal(120, attack.Value, 3);

        // The new multiplier replaces the 1.2, giving 100 * 1.5 = 150; stacked, the two would give
        // 180.
        attack.AddModifier(new WeaponDamageMultiplier(1.5f));
        Assert.Equal(150, attack.Value, 3);

        // Sums do add up, even two equal ones, and they count before the multiplier: (100 + 5 + 5)
        // * 1.5 = 165.
        attack.AddModifier(new WeaponDamageSum(5));
        attack.AddModifier(new WeaponDamageSum(5));
        Assert.Equal(165, attack.Value, 3);

        // The replacing modifier hides the rest but does not stop it from changing: the level set
        // to 200 meanwhile shows once the booster is gone, as (200 + 10) * 1.5 = 315.
        var booster = new WeaponReplaceDamageModifier(500);
        attack.AddModifier(booster);
        attack.AddModifier(new LevelModifier(200));
        Assert.Equal(500, attack.Value);
        attack.RemoveModifier(booster);
        Assert.Equal(315, attack.Value, 3);

        attack.ClearModifiers();
        Assert.Equal(0, attack.Value);
    }

    [Fact]
    public void A_preview_changes_nothing_and_tells_nobody()
    {
        var attack = new Stat<float>(0);
        attack.AddModifier(new LevelModifier(100));
        attack.AddModifier(new WeaponDamageMultiplier(1.2f));
        var changes = 0;
        // Subscribed after the modifiers are in, so only a change made by the preview would be
        // counted.
        attack.Property.OnValueChanged += _ => changes++;

        // The preview swaps the level modifier for the given one, 200 * 1.2 = 240, while the
        // stored value stays 100 * 1.2 = 120.
        Assert.Equal(240, attack.RecalculateWithCustomModifier(new LevelModifier(200)), 3);
        Assert.Equal(120, attack.Value, 3);
        Assert.Equal(0, changes);
    }
}
