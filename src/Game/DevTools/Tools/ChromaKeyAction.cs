using Zorvel.Framework;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;

namespace Zorvel.DevTools;

/// <summary>Takes scenery and shadows away and leaves a green screen, for those who make pictures of the game.</summary>
public sealed class ChromaKeyAction(World world, ICameraService cameraService)
{
    private static readonly Color Green = new(0, 1, 0);

    private readonly Color _startColor = cameraService.MainCamera.Background;
    private bool _isOn;

    public void Invoke(bool isOn)
    {
        if (_isOn == isOn)
            return;
        _isOn = isOn;
        cameraService.MainCamera.Background = isOn ? Green : _startColor;
        foreach (var node in world.Scenes.AllComponents(includeInactive: true).Select(SceneryOf).OfType<Node>().ToList())
            node.SetActive(!isOn);
    }

    private static Node? SceneryOf(Component component) => component switch
    {
        LevelVariant or ShadowsPool => component.Node,
        TowerViewComponent tower => tower.Shadow.Node,
        EnemyTower tower => tower.Shadow.Node,
        _ => null,
    };
}
