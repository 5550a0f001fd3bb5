using Zorvel.Framework.Ui;
using Zorvel.Meta.Profile;
using Zorvel.Offers;
using Zorvel.Ui.Buffs;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;
using Zorvel.Ui.Roulette;

namespace Zorvel.Balance;

/// <summary>Gets rid of whatever lies over the game, and never watches a video for it.</summary>
internal sealed class Popups(TrialGame game)
{
    private const float SecondsAfterTap = 0.5f;

    /// <summary>Plays on until nothing is left to be tapped away. The home screen is locked until all that waited for him has come.</summary>
    public void Close()
    {
        do
            game.Play(SecondsAfterTap);
        while (TapOne() || game.Find<ZorvelPreLevelPanel>() is { IsShown: true, IsLocked: true });
    }

    public bool TapOne()
    {
        var button = game.World.Scenes.FindAll<BaseWindow>(includeInactive: false).Select(WayOut)
            .FirstOrDefault(static button => button is { IsVisibleAndInteractable: true });
        button?.Click();
        return button != null;
    }

    private static BaseButton? WayOut(BaseWindow window) => window switch
    {
        CoinsX2Panel lost => lost.SkipButton,
        GameRewardsPanel rewards => rewards.ClaimButton,
        ConversionPanel conversion => conversion.ClaimButton,
        WeaponRoulettePanel weapons => weapons.OkButton,
        ChooseBuffPanel buffs => buffs.Cards[0],
        ExpPanelView profile => profile.CloseButton,
        OfferWindow offer => offer.CloseButton,
        _ => null,
    };
}
