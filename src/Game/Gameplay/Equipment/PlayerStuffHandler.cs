/*
 * Listens for changes of the worn equipment and for newly created heroes, and answers both with
 * UpdateStuff. That reads the worn items from PlayerStuffService, sets their sprites on the
 * current hero and passes their summed effects to his health, weapon and booster. Initialize only
 * subscribes, so nothing is dressed until one of the events comes.
 */
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Equipment;

/// <summary>Gives each hero of a mode the look and the strength of what the player has put on.</summary>
public sealed class PlayerStuffHandler(World world, PlayerStuffService stuffService, PlayerOnTowerService heroes) : IInitializable
{
    public void Initialize()
    {
        stuffService.OnAppliedStuffUpdated += UpdateStuff;
        heroes.OnPlayerCreated += UpdateStuff;
    }

    public void UpdateStuff()
    {
        // Without a living hero the change can be skipped, since the next one created triggers a
        // full update.
        if (heroes.CurrentPlayerOnTower is not { IsGone: false } hero)
            return;
        var worn = stuffService.GetAppliedStuffList();
        worn.ForEach(item => Dress(hero, item));
        Strengthen(hero, worn);
    }

    private void Dress(PlayerOnTower hero, PlayerStuffData item)
    {
        // Config must already be linked to the item, as PlayerStuffService does for saved items
        // when it initializes.
        foreach (var piece in item.Config!.gameplaySprites)
        {
            if (item.stuffType == PlayerStuffType.Booster)
                hero.PlayerBoosterComponent?.Skin = world.Drawings[piece].Whole;
            else
                hero.Node.Need<PlayerSkins>().SetSkin(world.Drawings[piece]);
        }
    }

    private static void Strengthen(PlayerOnTower hero, List<PlayerStuffData> worn)
    {
        float health = 0, attack = 0, grenade = 0;
        foreach (var item in worn)
        {
            switch (item.Config!.buffType, item.stuffType)
            {
                case (BuffType.health, _): health += item.Effect(); break;
                case (BuffType.damage, PlayerStuffType.Weapon): attack += item.Effect(); break;
                case (BuffType.damage, PlayerStuffType.Booster): grenade += item.Effect(); break;
                default: Log.PlayerStuff.Error("Cant apply {0} buff", item.Config.buffType); break;
            }
        }
        // Counted from the default, not the current maximum, so repeated updates don't add up: 100
        // with a bonus of 30 stays 130.
        hero.HealthComponent.SetMaxHealth(hero.HealthComponent.DefaultFullHealth + health);
        hero.PlayerWeapon.WeaponStats.AttackPower.AddModifier(new StuffModifier(attack));
        hero.PlayerBoosterComponent?.SetBoosterDamage(grenade);
    }
}
