using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Stats;
using Zorvel.Services;
using Zorvel.Services.Effects;
using Zorvel.Services.Energy;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Buttons;
using Zorvel.Ui.Settings;

namespace Zorvel.Content.Tests.Boosters;

public sealed class BoosterPanelTests : IDisposable
{
    private readonly PlayedGame _game = new();

    public BoosterPanelTests()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.LoseAttempt();
        _game.Arm(WeaponType.MachineGun, WeaponType.FlameThrower, WeaponType.Saw, WeaponType.FlameThrower);
        _game.StartBattle();
        _game.Play(0.5f);
    }

    private ResourceSpawnService Energy => _game.Get<ResourceSpawnService>();

    private IBoosterService Boosters => _game.Get<IBoosterService>();

    private IEnumerable<BoosterType> Offered =>
        _game.Panel<BoostersPanelUI>().ButtonsParent.GetAllInChildren<ActivateBoosterButton>().Select(button => button.BoosterType);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_kind_has_one_button_from_close_to_far_as_long_as_one_of_its_weapons_stands()
    {
        Assert.Equal([BoosterType.Grenade, BoosterType.SawBoost, BoosterType.FlamethrowerBoost, BoosterType.MachineGunBoost], Offered);
        Energy.AddResource(10);
        Button(BoosterType.MachineGunBoost).Click();

        _game.Level.Tower.Blocks.List[1].ForceKill();
        _game.Level.Tower.Blocks.List[0].ForceKill();
        _game.Play(0.5f);

        Assert.Equal([BoosterType.Grenade, BoosterType.SawBoost, BoosterType.FlamethrowerBoost], Offered);
        Assert.DoesNotContain(_game.Level.Tower.Node.Children, child => child.Name == "Booster target");
    }

    [Fact]
    public void The_button_of_a_lost_weapon_leaves_its_place_empty()
    {
        var flames = Button(BoosterType.FlamethrowerBoost).Node;
        var place = flames.LocalPosition;

        _game.Level.Tower.Blocks.List[2].ForceKill();
        _game.Play(0.5f);

        Assert.Equal((false, place), (Button(BoosterType.SawBoost).Node.IsActive, flames.LocalPosition));
    }

    [Fact]
    public void A_press_on_a_booster_that_is_too_dear_does_not_reach_the_place_to_aim_behind_it()
    {
        var dear = Button(BoosterType.FlamethrowerBoost);
        Assert.False(dear.IsVisibleAndInteractable);
        Assert.Null(_game.World.PointerEvents.Find(dear.Rect.WorldBounds.Center)?.GetInParents<PlayerAttackInputArea>());
    }

    [Fact]
    public void Any_booster_can_be_paid_within_twenty_seconds_and_none_before_its_time()
    {
        var flame = Button(BoosterType.FlamethrowerBoost);
        _game.Play(5);
        flame.Click();
        Assert.Equal((false, 1), (flame.IsVisibleAndInteractable, Energy.ResourceCount.Value));

        _game.Play(14.5f);

        Assert.True(flame.IsVisibleAndInteractable);
        Assert.All(Enum.GetValues<BoosterType>().Skip(1), booster => Assert.True(Boosters.CanBuyBooster(booster)));
    }

    [Fact]
    public void A_booster_costs_its_rounded_price_and_like_the_energy_stands_still_in_a_pause()
    {
        var flame = Button(BoosterType.FlamethrowerBoost);
        Boosters.AddPriceModifier(flame.BoosterType, new PriceMultiplier(2.5f / Boosters.GetPriceStatValue(flame.BoosterType)));
        Energy.AddResource(10);

        flame.Click();
        _game.Panel<PauseButtonManager>().DefaultButton.Click();
        _game.PlayUntil("PausePanel shown");
        var progress = Energy.NextResourceProgress.Value;
        _game.Play(10);

        Assert.Equal(("2", 8, progress), (flame.PriceText.Text, Energy.ResourceCount.Value, Energy.NextResourceProgress.Value));
        Assert.False(flame.IsVisibleAndInteractable);

        _game.Panel<PausePanel>().Node.Find("Continue")!.Need<BaseButton>().Click();
        _game.Play(4);

        Assert.True(flame.IsVisibleAndInteractable);
    }

    [Fact]
    public void A_battle_that_ends_amid_all_boosters_leaves_nothing_to_the_next()
    {
        var price = Boosters.GetPriceStatValue(BoosterType.SawBoost);
        Boosters.AddPriceModifier(BoosterType.SawBoost, new PriceMultiplier(0.5f));
        Energy.AddResource(50);
        Offered.ToList().ForEach(booster => Button(booster).Click());
        _game.Play(0.3f);

        _game.Get<EndAttemptService>().EndAttempt();
        var left = Energy.ResourceCount.Value;
        Button(BoosterType.Grenade).Click();
        Assert.Equal(left, Energy.ResourceCount.Value);
        _game.GoHome();
        _game.StartBattle();
        _game.Play(0.5f);

        Assert.Equal((0, price, 4), (Energy.ResourceCount.Value, Boosters.GetPriceStatValue(BoosterType.SawBoost), Offered.Count()));
        Assert.Empty(_game.Errors);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(1.2f)]
    public void A_grenade_does_not_follow_the_player_home_neither_in_flight_nor_as_smoke(float seconds)
    {
        Energy.AddResource(2);
        Button(BoosterType.Grenade).Click();
        _game.Play(seconds);

        _game.Get<EndAttemptService>().EndAttempt();
        _game.PlayUntil("enters ZorvelPreLevelState");
        _game.Play(0.05f);

        // The tower carries its own last burst, which waits.
        Assert.DoesNotContain(
            _game.World.Scenes.AllComponents(includeInactive: false),
            static component => component is BoosterProjectile || component is EffectPlayer effect && effect.ParticleSystems.Any(static system => system.IsPlaying));
    }

    private ActivateBoosterButton Button(BoosterType booster) => _game.Panels.GamePanel.BoostersPanel.Buttons.Single(button => button.BoosterType == booster);
}
