using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The tower at the end of a stage, which is drawn as a nest: it stops the player's tower until it falls.</summary>
public sealed class EnemyTower : Healthable
{
    private const float FadeSeconds = 0.1f;

    private static readonly Vector2 HoleOffset = new(2, 0);

    [Inject] private readonly IEffectsService _effectsService = null!;
    [Inject] private readonly ShakeCameraService _shakeCameraService = null!;

    private Node? _roadEffectRoot;

    /// <summary>Whether it stands in the running stage.</summary>
    public bool IsActivated { get; private set; }

    public required SpriteView Shadow { get; init; }

    /// <summary>What lies behind the enemies that come out of it.</summary>
    public required SortingGroup BackWall { get; init; }

    /// <summary>What lies before them.</summary>
    public required SortingGroup TopWall { get; init; }

    public EffectName OnDiedGroundHoleEffectName { get; init; } = EffectName.TowerExplosionHole;

    public SoundType DestroyTowerSound { get; init; } = SoundType.NestExplosion;

    /// <summary>Lets it appear with its left edge at a point of the road.</summary>
    public void Activate(float xPos)
    {
        Node.Position = Node.Position with { X = xPos };
        Node.SetActive(true);
        IsActivated = true;
    }

    public void SetSortingOrder(int order)
    {
        BackWall.Order = order;
        Shadow.Order = order - 1;
    }

    public void SetTopWallSortingOrder(int order) => TopWall.Order = order;

    public void SetShadow(Sprite sprite) => Shadow.Sprite = sprite;

    /// <summary>What the hole hangs on that it leaves behind.</summary>
    public void SetRoadEffectRoot(Node root) => _roadEffectRoot = root;

    public void ShakeCameraEffect() => _shakeCameraService.EnemyTowerDestroyShake();

    public void RemoveTower()
    {
        Node.SetActive(false);
        IsActivated = false;
    }

    protected override void DiedAction(DamageData lastDamageData)
    {
        base.DiedAction(lastDamageData);
        AudioService.PlaySound(DestroyTowerSound, mixerType: MixerType.Weapons, at: Node);
        LeaveHole();
        Fade();
        ShakeCameraEffect();
    }

    private void LeaveHole()
    {
        if (_effectsService.GetEffect(OnDiedGroundHoleEffectName) is not { } hole)
            return;
        hole.Node.SetParent(_roadEffectRoot);
        hole.Node.Position = Node.Position + HoleOffset;
        hole.Play();
    }

    private void Fade()
    {
        List<SpriteView> walls = [.. BackWall.Node.GetAllInChildren<SpriteView>(), .. TopWall.Node.GetAllInChildren<SpriteView>(), Shadow];
        World.Tweens.Along(this, static _ => 1f, (_, alpha) => walls.ForEach(wall => wall.Alpha = alpha), static (_, part) => 1 - part, FadeSeconds)
            .OnDone(RemoveTower);
    }
}
