using Zorvel.Data;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Enemies;
using Zorvel.Ui.Panels;

namespace Zorvel.Modes.Boss;

/// <summary>Gets the boss and his level into memory. A player who cannot get them may go back.</summary>
public sealed class ZorvelBossAddressableCheckState(LevelLoader loader, NextBoss boss, ModeChange modeChange) : State
{
    public override async Task Enter()
    {
        if (await loader.Load(boss.Level, boss.Number, mayGiveUp: true))
            StateMachine.EnterState<ZorvelBossReloadState>();
        else
            await modeChange.To(GameMode.Classic);
    }
}
