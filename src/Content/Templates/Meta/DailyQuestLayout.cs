/*
 * Builds the strip of the daily quest, the place that a screen keeps for it, and the gem counter
 * for a battle. DailyQuest lays the quest's texts, its reward and its button into a body and gives
 * them to DailyQuestPanel. The button exists twice in one place: NotYet is the locked look, and
 * Claim is the real button, which starts asleep. AsClaim gives both the same position and caption.
 */
using Zorvel.Content.Ui;
using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Quests;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Counters;

namespace Zorvel.Content.Templates;

/// <summary>The strip of the daily quests, and the places that the screens keep for it.</summary>
[Catalog]
public static class DailyQuestLayout
{
    private const float Height = 112;
    /// <summary>
    /// The distance of the strip from the lower edge of the screen. Place lets it reach from 424 to
    /// 424 + 112 = 536 above that edge.
    /// </summary>
    private const float Row = 424;
    /// <summary>
    /// The gem, the amount and the texts keep their distance from the right by this width, so a
    /// wider button moves them all.
    /// </summary>
    private const float ClaimWidth = 196;

    public static RectNode DailyQuest(World world)
    {
        var kit = Kit.Of(world);
        var group = new CanvasGroup();
        // Pivoted in the middle, so that it grows or turns around its centre.
        var gem = kit.Icon("gem", 62).Pinned(Anchor.Right, -ClaimWidth - 122, 2).Pivoted(Anchor.Middle);
        // The texts end ClaimWidth + 160 = 356 before the right edge, which leaves room for the
        // gem, the amount and the button.
        var body = new RectNode("Quest")
        {
            group,
            kit.Sheet("strip"),
            // A tap on the strip ends its lesson.
            new Button(),
            kit.Icon("quest", 112).Pinned(Anchor.Left, 6, 8),
            kit.Title("", 34, out var chain, Kit.Gold, Anchor.Left).Filling(126, 12, ClaimWidth + 160, 62),
            kit.Title("", 39, out var goal, alignment: Anchor.Left).Filling(126, 48, ClaimWidth + 160, 16),
            gem,
            kit.Title("", 44, out var amount, alignment: Anchor.Left).Sized(72, 56).Pinned(Anchor.Right, -ClaimWidth - 18, 2),
            NotYet(kit),
            Claim(kit, out var claim),
        }.Filling();
        return new RectNode
        {
            new IDComponent(),
            new DailyQuestPanel
            {
                Body = body, BodyGroup = group, QuestChain = chain, QuestGoal = goal, RewardAmount = amount,
                RewardIcon = gem.Need<Image>(), ClaimButton = claim,
            },
            body,
        }.Filling();
    }

    /// <summary>Under the road.</summary>
    internal static RectNode Place() =>
        new RectNode("Daily quest").Spanning(Anchor.BottomLeft, Anchor.BottomRight, 30, -Row - Height, 30, Row);

    /// <summary>For a battle: it comes only to catch the gems of a quest.</summary>
    internal static RectNode GemCounter(Kit kit)
    {
        var gems = kit.Counter("gem", "0", out var count);
        // Starts unseen and lets touches through to the battle.
        gems.Add(new CanvasGroup { Alpha = 0, BlocksRayCasts = false });
        // Relies on the kit naming the icon's node "gem"; with another name this would be null and
        // the next line would fail. The gem is also the target of the flights, so it must be this
        // very node.
        var gem = gems.Find("gem")!;
        gem.Add(new FlightTarget { Bar = CoinBarType.hardCurrency, Page = PageId.Battle });
        gems.Add(new HardCurrencyCounter { Icon = gem, CountText = count, ShowDuration = 0.2f, HideDuration = 0.3f, LeavesAfter = 2 });
        return gems.Pinned(Anchor.TopRight, -250, -270);
    }

    /// <summary>
    /// The last out value, the caption's label, is not needed, because AsClaim sets the text.
    /// </summary>
    private static RectNode Claim(Kit kit, out DefaultButton button)
    {
        var claim = kit.Captioned("Collect quest", ClaimWidth, 84, ButtonLook.Go, out button, out _);
        var shine = new Shine { Width = 0.25f, Color = Color.White.WithAlpha(0.3f) };
        claim.Add(shine);
        // The glints get the same Shine that the button wears, so both follow one object.
        claim.Add(new Glints(shine));
        return AsClaim(claim).Asleep();
    }

    /// <summary>What is seen of the button until there is something to collect.</summary>
    private static RectNode NotYet(Kit kit) =>
        AsClaim(new RectNode("Not yet") { kit.Sheet("button-locked", 0.5f), kit.Title("", 35, "D9DCEA").Filling(15, 8, 15, 15) }.Sized(ClaimWidth, 84));

    /// <summary>
    /// The pivot is the middle, so half the width is added to the margin: -14 - 98 = -112 leaves
    /// the right edge 14 inside the strip.
    /// </summary>
    private static RectNode AsClaim(RectNode button) =>
        button.Pinned(Anchor.Right, -14 - ClaimWidth / 2).Pivoted(Anchor.Middle).Saying(Localization.Menu.COLLECT);
}
