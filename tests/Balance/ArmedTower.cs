using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes.Classic;

namespace Zorvel.Balance;

/// <summary>Begins a battle with a tower that nobody had to pay for.</summary>
internal static class ArmedTower
{
    private const float Patience = 600;
    private const float Endless = 1e9f;

    /// <summary>As often the weapons are bettered, so that they count beside the hero as in a won battle.</summary>
    private const int Stages = 5;

    /// <param name="weapons">From the bottom, a block for each.</param>
    public static void Begin(TrialGame game, int level, IEnumerable<WeaponType> weapons)
    {
        var popups = new Popups(game);
        game.PlayUntil(game.IsIn<ZorvelGameLoopState>, Patience);
        game.SkipTo(level);
        game.PlayUntil(game.IsIn<ZorvelPreLevelState>, Patience, popups.Close);
        foreach (var (place, kind) in weapons.Index())
        {
            game.Get<TowerBlocksService>().AddBlockClicked(1, BlockAttachPos.top, isDebug: false);
            if (kind == WeaponType.None)
                continue;
            var block = game.Level.Tower.Blocks.List[place];
            game.Get<WeaponService>().CreateNewWeapon(block, kind);
            for (var stage = 0; stage < Stages; stage++)
                game.Get<IWeaponInteractionSystem>().UpgradeWeapon(block);
        }
        new HomeScreen(game, popups).StartBattle();
        game.PlayUntil(game.IsIn<ZorvelGameLoopState>, Patience);
    }

    /// <summary>From now on nothing fells it.</summary>
    public static void MakeLasting(TrialGame game)
    {
        foreach (var target in game.Level.Tower.Blocks.List.Append<Healthable>(game.Level.Player))
            target.InitHealth(Endless);
    }
}
