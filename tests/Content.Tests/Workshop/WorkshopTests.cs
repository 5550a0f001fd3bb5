using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Workshop;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Widgets;

namespace Zorvel.Content.Tests.Workshop;

public sealed class WorkshopTests : IDisposable
{
    private const WeaponType Gun = WeaponType.MachineGun;

    private readonly PlayedGame _game = new();
    private readonly List<PageId> _shaken = [];

    public WorkshopTests()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.LoseAttempt();
        _game.Arm(Gun);
        _game.Get<GeneralProgressService>().LevelShowNumber = 2;
        _game.Panel<ZorvelPreLevelPanel>().UpdateButtonsLockedState();
        _game.Play(1);
        _game.Get<ToolbarService>().OnPlayShake += _shaken.Add;
    }

    private WeaponLevelingService Leveling => _game.Get<WeaponLevelingService>();

    private WeaponLevelingPanel Panel => _game.Panel<WeaponLevelingPanel>();

    private Block Block => _game.Level.Tower.Blocks.List[0];

    private (int Details, long Gears, long Gems) Wealth
    {
        get => (_game.Get<WeaponDetailsCurrencyService>().GetDetailsCount(Gun), _game.Get<GearsCurrencyService>().Amount, _game.Get<HardCurrencyService>().Amount);
        set
        {
            _game.Get<WeaponDetailsCurrencyService>().SetDetailsCount(Gun, value.Details);
            (_game.Get<GearsCurrencyService>().Amount, _game.Get<HardCurrencyService>().Amount) = (value.Gears, value.Gems);
        }
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_level_is_paid_in_three_currencies_and_the_weapon_on_the_tower_hits_harder_in_the_next_battle()
    {
        Leveling.SetGlobalWeaponLevel(Gun, 4);
        var price = _game.Get<WorkshopService>().GetPrice(Gun);
        Wealth = (price.Details.Needed + 1, price.Gears.Needed + 2, price.Gems.Needed + 3);
        Tap("Tab Evolution", "Card MachineGun");
        var promised = int.Parse(Panel.Popup.NextAttack.Text);

        Tap("Upgrade");

        Assert.Equal((5, (1, 2, 3)), (Leveling.GetGlobalWeaponLevel(Gun), Wealth));
        Assert.Contains(_game.Events, static text => text.Contains("hard_outcome") && text.Contains("global_levling_upgrade"));
        Assert.Equal($"+{_game.Get<ICommonProgress>().GetExpCount()}", Panel.LevelUpView.ExpText.Text);
        Assert.NotEqual("+0", Panel.LevelUpView.ExpText.Text);
        Assert.EndsWith($" {promised}", Panel.Cards.Single(static card => card.CardWeaponType == Gun).AttackText.Text);
        Tap("Close", "Tab Battle", "Start");
        _game.Play(3);
        Assert.True(promised > 55);
        Assert.Equal(promised, Block.CurrentWeapon!.WeaponStats.AttackPower.Value);
    }

    [Theory]
    [InlineData(4, 99, 99, 0, PageId.Shop)]
    [InlineData(4, 0, 99, 99, PageId.Events)]
    [InlineData(4, 99, 0, 0, PageId.Events, PageId.Shop)]
    public void A_level_that_cannot_be_had_costs_nothing_and_points_to_what_is_lacking(int level, int details, int gears, int gems, params PageId[] tabs)
    {
        Leveling.SetGlobalWeaponLevel(Gun, level);
        Wealth = (details, gears, gems);

        Tap("Tab Evolution", "Card MachineGun", "Upgrade");

        Assert.Equal((level, (details, gears, gems)), (Leveling.GetGlobalWeaponLevel(Gun), Wealth));
        Assert.Equal(tabs, _shaken);
        Assert.False(Panel.Popup.IsShown);
        Assert.Single(_game.World.Scenes.FindAll<FloatingText>(includeInactive: false));
        _game.Play(2);
        Assert.Empty(_game.World.Scenes.FindAll<FloatingText>(includeInactive: false));
    }

    [Fact]
    public void A_press_on_the_last_level_does_nothing()
    {
        Leveling.SetGlobalWeaponLevel(Gun, 20);
        Tap("Tab Evolution", "Card MachineGun");

        var button = _game.World.Cameras.Main!.WorldToScreen(Panel.Popup.UpgradeButton.Rect.WorldBounds.Center);
        _game.Hand.Drag(button, button);
        _game.Play(0.5f);

        Assert.True(Panel.Popup.IsShown);
        Assert.Empty(_game.World.Scenes.FindAll<FloatingText>(includeInactive: false));
    }

    [Fact]
    public void A_locked_evolution_leads_to_the_workshop_and_is_on_sale_once_the_tree_has_opened_it()
    {
        var weapon = Block.BlockData.weaponData!;
        for (var stage = 0; stage < 11; stage++)
            _game.Get<IWeaponInteractionSystem>().UpgradeWeapon(Block);
        _game.Get<GeneralCoinsService>().Add(1000);
        BlockCustomizationPanel.Of(Block)!.Refresh();
        _game.Play(1);

        _game.Hand.Hold("Upgrade weapon", 2);
        Assert.Equal([PageId.Evolution], _shaken);
        Wealth = (99, 99, 0);
        Tap("Upgrade weapon", "Upgrade");
        Assert.False(Panel.EvolutionPopup.IsShown);
        Tap("Upgrade");
        Assert.Equal("Evolution 3 unlocked!", Panel.EvolutionPopup.Header.Text);
        Assert.Equal((1, 5), (weapon.level, weapon.stage));
        Tap("Continue", "Close", "Tab Battle", "Upgrade weapon");

        Assert.Equal((2, 0), (weapon.level, weapon.stage));
    }

    [Fact]
    public void From_the_boss_mode_the_way_leads_home_and_to_the_same_popup()
    {
        _game.Get<ModeChange>().To(GameMode.Boss).Forget();
        _game.PlayUntil("enters ZorvelBossPreLevelState", 20);
        _game.Play(1);

        _game.Get<RedirectUIService>().RedirectToWeaponLevelingPopup(Gun, canUpgrade: true).Forget();
        _game.PlayUntil("enters ZorvelPreLevelState", 20);
        _game.Play(2);

        Assert.Equal("Machine gun", Panel.Popup.WeaponName.Text);
        Assert.Null(_game.Hand.WhyNot("Upgrade"));
    }

    [Fact]
    public void Every_kind_has_two_evolutions_at_first_and_the_other_three_along_a_tree_with_buffs_between_them()
    {
        Assert.All(Panel.Cards.Select(static card => card.CardWeaponType), type =>
        {
            var tree = _game.Get<WeaponLevelingTreeCreator>().GetLevelingTreeData(type);
            Assert.Equal((true, false), (Leveling.CanPassEvolution(0, type), Leveling.CanPassEvolution(1, type)));
            Assert.Matches("^b*Eb+Eb+Eb*$", string.Concat(tree.Select(static milestone => milestone.IsEvolution ? 'E' : 'b')));
            Assert.All(tree, static milestone => Assert.NotNull(milestone.Icon));
        });
    }

    private void Tap(params string[] buttons) => _game.TapThrough(buttons);
}
