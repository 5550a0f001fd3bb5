using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The tower at the end of a stage, which is drawn as a nest: it stops the player's tower until it falls.</summary>
public sealed class EnemyTower : Healthable, ITint
{
    private const float FadeSeconds = 0.1f;
    private const float GlideSeconds = 0.5f;
    private const float MostGlide = 0.5f;

    private static readonly Vector2 HoleOffset = new(2, 0);

    [Inject] private readonly IEffectsService _effectsService = null!;
    [Inject] private readonly ShakeCameraService _shakeCameraService = null!;

    private Node? _roadEffectRoot;
    private float _aside;
    private float _start;

    /// <summary>Whether it stands in the running stage.</summary>
    public bool IsActivated { get; private set; }

    public required SpriteView Shadow { get; init; }

    /// <summary>What lies behind the enemies that come out of it.</summary>
    public required SortingGroup BackWall { get; init; }

    /// <summary>What lies before them.</summary>
    public required SortingGroup TopWall { get; init; }

    public EffectName OnDiedGroundHoleEffectName { get; init; } = EffectName.TowerExplosionHole;

    public SoundType DestroyTowerSound { get; init; } = SoundType.NestExplosion;

    public Color Tint => Color.White;

    /// <summary>The place in which it was seen from afar was a little off, as the camera lags behind the tower: it glides to the right one.</summary>
    public Vector2 Shift => new(_aside * Math.Max(1 - (World.Clock.Time - _start) / GlideSeconds, 0), 0);

    /// <summary>Lets it appear with its left edge at a point of the road.</summary>
    public void Activate(float xPos)
    {
        xPos += CloseRange.Overhang;
        _aside = Node.Position.X - xPos;
        if (!Node.ActiveSelf || MathF.Abs(_aside) > MostGlide)
            _aside = 0;
        _start = World.Clock.Time;
        Stand(xPos, canBeHit: true);
        IsActivated = true;
    }

    /// <summary>Shows it from afar where it will appear. Until then it is only to be looked at.</summary>
    public void ShowAhead(float xPos) => Stand(xPos + CloseRange.Overhang, canBeHit: false);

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

    private void Stand(float xPos, bool canBeHit)
    {
        DamageColliderComponent.DamageCollider?.Enabled = canBeHit;
        Node.Position = Node.Position with { X = xPos };
        Node.SetActive(true);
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
