/*
 * Plays the game through a Customer to check when the evolution pack is offered, for which weapon,
 * with which product, and how the offer ends. StartAndAsk counts one attempt and asks for the
 * popup, Activate does so three times, and Pass moves the game's clock. The services are looked up
 * again at each use, which matters when a change of mode has replaced a scene. Tests that alter
 * weapon levels therefore have to mind when they read Wanted.
 */
using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Tests.Shop;
using Zorvel.Data;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Offers.EvolutionPack;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Panels;

namespace Zorvel.Content.Tests.Workshop;

public sealed class EvolutionPackTests : IDisposable
{
    private const WeaponType Flame = WeaponType.FlameThrower;
    private const WeaponType Gun = WeaponType.MachineGun;

    private readonly Customer _customer = new();

    private PlayedGame Game => _customer.Game;

    private EvoPackService Pack => Game.Get<EvoPackService>();

    private EvoPackData Data => Pack.GetCurrentData();

    private WeaponLevelingService Leveling => Game.Get<WeaponLevelingService>();

    /// <summary>
    /// Worked out anew at each read from the tower and the weapon levels, so the answer can change
    /// within a test.
    /// </summary>
    private WeaponType Wanted => Game.Get<EvoWeaponService>().ResolveWeaponForEvolutionPack();

    public void Dispose() => _customer.Dispose();

    [Fact]
    public void It_comes_after_three_starts_is_shown_again_after_three_more_and_ends_with_a_win()
    {
        Assert.Equal([false, false, true], [StartAndAsk(), StartAndAsk(), StartAndAsk()]);
        Assert.Equal([false, false, true], [StartAndAsk(), StartAndAsk(), StartAndAsk()]);

        Game.StartBattle();
        Game.Play(1);
        // The battle just started counts as the first attempt since the popup was last shown.
        Assert.Equal((true, 1), (Pack.IsActivated, Data.repeatAttemptsCounter));
        Game.WinLevel();
        Game.Play(1);

        Assert.False(Pack.IsActivated);
        Assert.False(Activate(), "It rests for two days.");
    }

    [Fact]
    public void The_win_of_a_planned_level_brings_it_without_any_attempt()
    {
        Game.StartBattle();
        Game.Play(1);
        Game.WinLevel();
        Game.GoHome();

        // One battle was started, and the test above needs three attempts, so it is the win that
        // opens the offer.
        Pack.TryActivate();

        Assert.True(Pack.IsActivated);
    }

    /// <summary>
    /// At level 7 with nothing held the third bundle is needed, while 999 of each currency make the
    /// smallest one enough. At level 13 no evolution is left to pay for, so there is no product and
    /// the index is 0.
    /// </summary>
    [Theory]
    [InlineData(1, 0, "evolution_pack_1_x1", 2)]
    [InlineData(3, 0, "evolution_pack_2_x1", 3)]
    [InlineData(7, 0, "evolution_pack_3_x1", 4)]
    [InlineData(7, 999, "evolution_pack_1_x1", 4)]
    [InlineData(13, 0, null, 0)]
    public void It_is_the_smallest_that_pays_the_way_to_the_next_evolution(int level, int held, string? product, int evolutionIndex)
    {
        // Kept before the level changes, because a new level could make Wanted name another
        // weapon.
        var weapon = Wanted;
        Leveling.SetGlobalWeaponLevel(weapon, level);
        Game.Get<WeaponDetailsCurrencyService>().SetDetailsCount(weapon, held);
        (Game.Get<GearsCurrencyService>().Amount, Game.Get<HardCurrencyService>().Amount) = (held, held);

        Assert.Equal(product != null, Activate());
        Assert.Equal((product, evolutionIndex), (Data.currentTargetShopData?.ProductId, Data.proposedEvolutionIndex));
        if (product == null)
            return;
        _customer.Buy(product);
        // Spends what was held and bought until the weapon stands before the proposed evolution.
        // An upgrade that can't be paid returns null and fails the test, which also keeps the loop
        // from running on.
        while (!Leveling.CanPassEvolution(evolutionIndex - 1, weapon))
            Assert.NotNull(Game.Get<Meta.Workshop.WorkshopService>().TryUpgrade(weapon));
    }

    [Fact]
    public void Its_price_climbs_with_each_purchase_and_falls_after_a_week_and_three_offers_without_one()
    {
        List<ShopTag> steps = [];
        for (var offer = 0; offer < 7; offer++)
        {
            Assert.True(Activate());
            steps.Add(Data.currentTargetShopData!.Tag);
            // The first three offers are bought and lift the price from X1 over X1_5 to X2. The
            // next three are left alone and stay at X2, and the seventh falls back to X1_5.
            if (offer < 3)
                _customer.Buy(Data.currentTargetShopData.ProductId);
            // 47 hours fall just short of the rest of two days. With the 26 below they make 73,
            // enough for an offer of one day that nobody bought and the rest after it.
            Pass(hours: 47);
            Assert.False(Activate());
            Pass(hours: 26);
        }

        Assert.Equal([ShopTag.X1, ShopTag.X1_5, ShopTag.X2, ShopTag.X2, ShopTag.X2, ShopTag.X2, ShopTag.X1_5], steps);
    }

    [Fact]
    public void A_purchase_that_arrives_before_any_pack_gives_the_bundle_that_was_paid_for()
    {
        Game.Get<GeneralProgressService>().LevelShowNumber = 2;
        var bundle = Game.Get<IConfigService>().EvoPackOfferConfig.Rewards[2];

        // No pack was activated before, so the reward has to be found from the product alone. The
        // second of the bundle's linked products is used to show that it leads to the same bundle.
        _customer.Buy(bundle.LinkedProducts[1]);

        Assert.Equal(
            (bundle.GearsReward, bundle.DetailsReward), (Game.Get<GearsCurrencyService>().Amount, Game.Get<WeaponDetailsCurrencyService>().GetDetailsCount(Wanted)));
    }

    [Fact]
    public void Its_popup_closes_when_it_expires_and_the_service_of_an_ended_scene_keeps_out_of_it()
    {
        Activate();
        var heardByOld = false;
        // Hooks on to the service of the present scene. After the two changes of mode Pack gives
        // that of the new scene, and the old one must stay silent when the offer expires.
        Pack.OnExpired += () => heardByOld = true;
        Game.Get<ModeChange>().To(GameMode.Boss).Forget();
        Game.PlayUntil("enters ZorvelBossPreLevelState", 20);
        Game.Play(1);
        Game.Get<ModeChange>().To(GameMode.Classic).Forget();
        Game.PlayUntil("enters ZorvelPreLevelState", 20);
        Game.Play(2);
        var hand = Game.Hand;
        hand.Tap("Tab Battle");
        Game.Play(1);
        hand.Tap("Evolution pack");
        Game.Play(1);
        // Proves that the popup is open and can be tapped, or its absence below would mean
        // nothing.
        Assert.Null(hand.WhyNot("No, thanks"));

        Pass(hours: 24);

        Assert.Equal((false, false), (Pack.IsActivated, heardByOld));
        // Inactive panels are searched too, so the popup must be gone and not just hidden.
        Assert.Empty(Game.World.Scenes.FindAll<EvoPackOfferPanel>(includeInactive: true));
    }

    /// <summary>The kit's medium weapon is the flamethrower, its far one the machine gun.</summary>
    [Theory]
    [InlineData(Flame, 1, 1)]
    [InlineData(Gun, 1, 5, Gun, Gun, Flame)]
    [InlineData(Gun, 2, 1, Gun, Flame)]
    [InlineData(Flame, 1, 1, WeaponType.Saw, WeaponType.Saw, Gun, Flame)]
    public void It_is_for_the_weapon_that_the_player_relies_on(WeaponType expected, int gunLevel, int flameLevel, params WeaponType[] tower)
    {
        // Saw is in the kit as well, but two saws in the tower don't win over one gun or one
        // flamethrower.
        var kit = Game.Get<Progress.IWeaponProgress>().Model.KitClassic;
        (kit.currentKit, kit.lastLevelRouletteShown) = ([WeaponType.Saw, Flame, Gun], Customer.Level);
        Game.Arm(tower);
        Leveling.SetGlobalWeaponLevel(Gun, gunLevel);
        Leveling.SetGlobalWeaponLevel(Flame, flameLevel);

        // The number of blocks in the tower weighs more than the level: two guns at level 1 beat
        // one flamethrower at level 5. With one block each the higher level decides, and on a tie
        // the flamethrower wins.
        Assert.Equal(expected, Wanted);
    }

    [Fact]
    public void A_tower_is_fully_built_when_it_is_full_a_block_is_at_its_best_and_no_weapon_may_evolve()
    {
        Game.Get<Progress.IWeaponProgress>().Model.KitClassic.lastLevelRouletteShown = Customer.Level;
        Game.Arm([.. Enumerable.Repeat(Gun, TowerBlocksService.PossibleBlocksCount)]);
        var (blocks, interaction) = (Game.Level.Tower.Blocks.List, Game.Get<IBlocksInteractionSystem>());
        // Holds the method and not its result, so each call below judges the tower as it then is.
        var isMaxBuild = Game.Get<EvoWeaponService>().IsMaxBuildForActivateEvolutionPack;
        blocks.ForEach(static block => block.BlockData.weaponData!.level = 1);
        Assert.False(isMaxBuild());

        // Raising a single block to its limit is enough; the others stay at level 1.
        while (interaction.CanUpgradeBlock(blocks[2]))
            interaction.UpgradeBlock(blocks[2]);
        Assert.True(isMaxBuild());

        // At level 3 the gun may evolve, so the tower no longer counts as fully built.
        Leveling.SetGlobalWeaponLevel(Gun, 3);
        Assert.False(isMaxBuild());
    }

    /// <returns>Whether the next home screen would show the popup.</returns>
    private bool StartAndAsk()
    {
        Pack.AddAttempt();
        Pack.TryActivate();
        if (!Pack.IsActivated || !Pack.CanShowOffer())
            return false;
        // Uses up this showing, after which three more attempts are needed for the next.
        Pack.UseShowing();
        return true;
    }

    /// <summary>
    /// Tells whether the pack is active after three attempts, not whether its popup was shown. The
    /// attempts are made even if it was active before.
    /// </summary>
    private bool Activate()
    {
        for (var attempt = 0; attempt < 3; attempt++)
            StartAndAsk();
        return Pack.IsActivated;
    }

    private void Pass(int hours)
    {
        Game.World.Clock.Shift(TimeSpan.FromHours(hours));
        // Moving the clock runs no game code by itself; the played time lets the game notice that
        // an offer or a rest is over.
        Game.Play(1.6f);
    }
}
