/*
 * Gathers what the experience panel needs and opens it in one of its two forms. Rewards are turned
 * into pictures, counts and names here, so the panel works with finished visuals. The list gets
 * RowOf as a function and builds rows on demand.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Icons;
using Zorvel.Ui.Rewards;

namespace Zorvel.Meta.Profile;

/// <summary>Opens the panel of the profile's levels.</summary>
public sealed class ExpPopupController(
    World world, Container container, IPanelService panelService, IConfigService configService, ProfileService profileService,
    ICommonProgress commonProgress, IIconService iconService, ILocalization localization)
{
    /// <summary>Ends when the player closes it.</summary>
    /// <param name="currentRewards">Those of a new level; without any the panel lists what the levels pay.</param>
    public async Task ShowPopup(RewardData? currentRewards)
    {
        // With experience switched off the task ends at once, as if the panel had been closed.
        if (!configService.ExpEnabled)
            return;
        var panel = await panelService.GetPanel<ExpPanelView>(PanelName.ExperiencePanel, container);
        var current = RowOf(commonProgress.GetProfileLevel());
        await (currentRewards == null ? panel.ShowLevels(current, RowOf) : panel.ShowLevelUp(current, [.. Visuals(currentRewards, isDrawn: true)]));
    }

    /// <summary>
    /// Combines the asked level with the player's present experience and level, read anew for each
    /// row.
    /// </summary>
    private ExpScrollElementData RowOf(int level) => new(
        level, profileService.GetExpForLevelUp(level), commonProgress.GetExpCount(), commonProgress.GetProfileLevel(),
        [.. Visuals(profileService.GetRewards(level, level), isDrawn: false)]);

    /// <param name="isDrawn">Else the kind of the designs is left open.</param>
    private IEnumerable<RewardVisual> Visuals(RewardData rewards, bool isDrawn)
    {
        // An avatar carries no count, and by that null the tile knows to show it as an avatar.
        foreach (var avatar in rewards.AvatarRewards)
            yield return new(world.Drawings[avatar.avatarImage].Whole, null, localization.Localize(Localization.Reward.AVATAR));
        foreach (var currency in rewards.CurrencyRewards)
            yield return new(iconService.GetCurrencyIconForReward(currency.CurrencyType), currency.Count, localization.NameOf(currency.CurrencyType));
        // Designs not yet drawn all share the key Random: 2 of one kind and 3 of another make one
        // tile of 5, but two tiles once drawn. Summing as long avoids the exception that an int
        // sum throws on overflow.
        foreach (var designs in rewards.ItemDesignRewards.GroupBy(reward => isDrawn ? reward.StuffType : PlayerStuffType.Random))
        {
            yield return new(
                iconService.GetDesignQuestionIcon(designs.Key), designs.Sum(static reward => (long)reward.Count), localization.Localize(Localization.Inventory.DESIGNS));
        }
    }
}
