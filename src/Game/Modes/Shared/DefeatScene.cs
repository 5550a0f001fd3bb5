using Zorvel.Framework.Panels;
using Zorvel.Gameplay.Level;
using Zorvel.Ui.Battle;

namespace Zorvel.Modes;

/// <summary>
/// What is seen of a lost battle beside the falling tower: everybody holds his breath, then the winners cheer at the hero, and the
/// light closes in on him.
/// </summary>
public sealed class DefeatScene(World world, Container container, IPanelService panelService, IZorvelRuntimeService runtimeService)
{
    /// <summary>How long all stand still, the hero in the air.</summary>
    public const float BreathSeconds = 0.3f;

    private DefeatPanel? _light;

    /// <summary>Ends after so many seconds, in the dark.</summary>
    public async Task Play(float seconds)
    {
        var (enemies, hero) = (runtimeService.CurrentEnemiesController, runtimeService.Level.Player.Node);
        var end = world.Waits.Seconds(seconds);
        CloseLightOn(hero, seconds).Forget();
        enemies.HoldBreath(true);
        await world.Waits.Seconds(BreathSeconds);
        enemies.HoldBreath(false);
        enemies.CheerAt(hero.Position);
        await end;
    }

    /// <summary>When something else covers the screen.</summary>
    public void Clear()
    {
        if (Exists(_light))
            _light.HideImmediately();
    }

    private async Task CloseLightOn(Node hero, float seconds)
    {
        _light = await panelService.GetPanel<DefeatPanel>(PanelName.DefeatPanel, container);
        _light.CloseInOn(hero, seconds);
    }
}
