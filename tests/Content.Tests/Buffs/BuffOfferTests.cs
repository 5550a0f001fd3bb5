using System.Globalization;
using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Buffs;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Tests.Buffs;

public sealed class BuffOfferTests : IDisposable
{
    private const WeaponType Gun = WeaponType.MachineGun;

    private readonly PlayedGame _game = new();

    public BuffOfferTests()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.LoseAttempt();
        _game.Arm(Gun, Gun);
        _game.Get<GeneralCoinsService>().Add(1_000_000);
        Blocks.ForEach(static block => BlockCustomizationPanel.Of(block)!.Refresh());
        _game.Play(0.5f);
    }

    private IBuffService Buffs => _game.Get<IBuffService>();

    private List<Block> Blocks => _game.Level.Tower.Blocks.List;

    private ChooseBuffPanel Panel => _game.Panel<ChooseBuffPanel>();

    private List<BuffConfig> GunBuffs => [.. _game.Get<ConfigAssets>().Buffs.Buffs.Where(buff => buff.WeaponType == Gun)];

    private List<BuffInstance> Cards => [.. Panel.Cards.Where(card => card.Node.ActiveSelf).Select(card => card.CurrentBuff)];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_first_of_two_guns_to_evolve_brings_the_offer_for_both()
    {
        var button = Evolve(0);
        Assert.False(button.IsShown);
        Assert.False(Buffs.IsEvoHasBuff(Gun, 0));
        var chosen = Cards[1];

        Panel.Cards[1].Click();
        Panel.Cards[0].Click();
        _game.Play(0.5f);
        Assert.True(button.IsShown);
        Assert.Equal([chosen], Buffs.GetExistBuffs(Gun));

        Assert.True(Evolve(1).IsShown);
        Assert.False(Panel.IsShown);
        _game.Get<WeaponLevelingService>().SetGlobalWeaponLevel(Gun, 3);
        Evolve(1);
        Assert.True(Panel.IsShown);
    }

    [Fact]
    public void Who_goes_on_pressing_the_button_of_an_evolution_takes_no_card_unseen()
    {
        Evolve(0, seconds: 0.3f);
        Panel.Cards[0].Click();
        Assert.Empty(Buffs.GetExistBuffs(Gun));

        _game.Play(1);
        Panel.Cards[0].Click();
        Assert.Single(Buffs.GetExistBuffs(Gun));
    }

    [Fact]
    public void A_video_replaces_both_cards_once()
    {
        Evolve(0);
        var first = Cards;

        Panel.RewardRerollButton.Click();
        for (var second = 0; second < 60 && Panel.RewardRerollButton.Node.ActiveSelf; second++)
            _game.Play(1);

        Assert.Equal(4, first.Union(Cards).Count());
        Assert.False(Panel.RewardRerollButton.IsVisibleAndInteractable);
    }

    [Fact]
    public void Buffs_at_their_last_level_leave_the_deck()
    {
        GunBuffs[3..].ForEach(buff => Buffs.AddBuff(new BuffInstance(buff, 2)));
        var offer = Buffs.GiveOutRewardBuffsInstances(Gun);
        var reroll = Buffs.GiveOutReroll(offer);
        Assert.Equal((offer[1], 3), (reroll[1], offer.Union(reroll).Count()));

        GunBuffs[1..3].ForEach(buff => Buffs.AddBuff(new BuffInstance(buff, 2)));
        Buffs.AddBuff(new BuffInstance(GunBuffs[0], 1));
        Evolve(0);
        Assert.Equal([new BuffInstance(GunBuffs[0], 2)], Cards);
        Assert.False(Panel.RewardRerollButton.IsVisibleAndInteractable);

        Panel.Cards[0].Click();
        _game.Play(0.5f);
        Assert.True(Evolve(0).IsShown);
        Assert.False(Panel.IsShown);
    }

    [Fact]
    public void Buffs_level_up_without_stacking_outlive_a_defeat_and_end_with_the_level()
    {
        var boosters = _game.Get<IBoosterService>();
        var (attack, booster, price) = Strength();
        Buffs.AddBuff(_game.Buff(Gun, BuffType.damage));
        Buffs.AddBuff(_game.Buff(Gun, BuffType.damage, 1));
        Buffs.AddBuff(_game.Buff(Gun, BuffType.boosterPrice));
        var buffed = (attack * 1.5f, booster * 1.5f, price - 1);
        Assert.Equal(buffed, Strength());

        _game.StartBattle();
        _game.Play(2);
        _game.LoseAttempt();
        _game.StartBattle();
        _game.Play(2);
        Assert.Equal(buffed, Strength());

        var saved = _game.Get<IBuffsProgress>().Model;
        saved.BuffBoss.currentLevelBuffs.Add(new BuffSavedData { Id = "Sawdamage" });
        saved.BuffClassic.savedBuffsOffers.Add(new BuffLevel { weaponType = Gun, levelIndex = 3 });
        _game.WinLevel();
        _game.GoHome();
        Assert.Empty(Buffs.GetExistBuffs(Gun));
        Assert.True(Buffs.IsEvoHasBuff(Gun, 0));
        Assert.Equal(price, boosters.GetPriceStatValue(BoosterType.MachineGunBoost));
        Assert.Single(saved.BuffBoss.currentLevelBuffs);

        (float, float, int) Strength() => (
            Blocks[1].CurrentWeapon!.CurrentAttackPower, boosters.GetDamage(BoosterType.MachineGunBoost, Blocks[1].BlockData.weaponData!),
            boosters.GetPriceStatValue(BoosterType.MachineGunBoost));
    }

    [Fact]
    public void The_level_of_a_kind_improves_card_and_weapon_alike()
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        _game.Arm(WeaponType.Laser);
        var reload = Blocks[^1].CurrentWeapon!.WeaponStats.ReloadTime;
        var (plain, buff) = (reload.Value, _game.Buff(WeaponType.Laser, BuffType.attackCooldown, 1));
        Buffs.AddBuff(buff);
        Assert.EndsWith("-50%", Buffs.GetDescription(buff));

        for (var level = 1; level < 4; level++)
            _game.Get<WeaponLevelingService>().UpgradeGlobalWeaponLevel(WeaponType.Laser);

        Assert.EndsWith("-54%", Buffs.GetDescription(buff));
        Assert.Equal(plain * 0.46f, reload.Value, 0.001f);
    }

    [Fact]
    public void A_save_of_another_table_does_no_harm()
    {
        var saved = _game.Get<IBuffsProgress>().Model.BuffClassic;
        saved.currentLevelBuffs = [new() { Id = "MachineGunluck" }, new() { Id = "MachineGundamage", LevelIndex = 9 }];

        Buffs.AddBuff(_game.Buff(Gun, BuffType.enemyPush));

        Assert.Equal([("MachineGundamage", 2), ("MachineGunenemyPush", 0)], saved.currentLevelBuffs.Select(buff => (buff.Id, buff.LevelIndex)));
    }

    private UpgradeWeaponButton Evolve(int block, float seconds = 1)
    {
        var button = Blocks[block].Node.GetInChildren<UpgradeWeaponButton>()!;
        for (var press = 0; press < 6; press++)
            button.Click();
        _game.Play(seconds);
        return button;
    }
}
