using System.Numerics;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Level;

/// <summary>Gives every enemy on the ground a shadow for as long as it lives.</summary>
public sealed class ShadowsPool : Component, ILateUpdate
{
    private const float LiftedHeight = 0.02f;

    /// <summary>Colliders leave out arms and clothes, shadows don't.</summary>
    private const float Overhang = 1.6f;

    private readonly List<ShadowComponent> _shadowsList = [];

    /// <summary>The level's own.</summary>
    public Sprite? ShadowSprite { get; set; }

    public required RoadsHolder RoadsHolder { get; init; }

    public void SetSortingOrder(int sortingOrder) => Node.Need<SortingGroup>().Order = sortingOrder;

    /// <param name="enemy">Whose shadow it is.</param>
    /// <param name="overridenShadow">Gives the size in place of the enemy's collider.</param>
    /// <param name="roadTopYPoint">Where it lies.</param>
    public void AddShadow(Healthable enemy, SpriteView? overridenShadow, float roadTopYPoint)
    {
        var view = new SpriteView { Sprite = ShadowSprite, Size = SizeOf(enemy, overridenShadow) };
        var shadow = new ShadowComponent { TargetTransform = enemy.Node, SpriteRenderer = view };
        var node = new Node("shadow") { view, shadow };
        node.LocalPosition = Node.FromWorld(new Vector2(enemy.Node.Position.X, roadTopYPoint));
        Node.Add(node);
        _shadowsList.Add(shadow);
        enemy.OnDied += Remove;
        enemy.OnAliveHealthableDestroy += Remove;

        void Remove()
        {
            if (_shadowsList.Remove(shadow))
                shadow.Node.Destroy();
        }
    }

    /// <summary>Hides the shadows of those who are above all roads.</summary>
    public void LateUpdate()
    {
        var top = RoadsHolder.GetTopRoad.TopYPoint + LiftedHeight;
        foreach (var shadow in _shadowsList)
            shadow.SpriteRenderer.Enabled = Exists(shadow.TargetTransform) && shadow.TargetTransform.Position.Y < top;
    }

    private Vector2 SizeOf(Healthable enemy, SpriteView? overridenShadow)
    {
        if (overridenShadow != null)
            return overridenShadow.Size ?? overridenShadow.Bounds.Size;
        var width = enemy.DamageColliderComponent.DamageCollider?.Bounds.Width ?? 1;
        return new Vector2(width * Overhang, (ShadowSprite?.Size.Y ?? 0) * Screen.Unit);
    }
}

/// <summary>The shadow of an enemy: it lies on the road below him.</summary>
public sealed class ShadowComponent : Component, ILateUpdate, ITint
{
    private Body? _body;
    private ITint? _tint;

    public required Node TargetTransform { get; init; }

    public required SpriteView SpriteRenderer { get; init; }

    public Color Tint => Owner?.Tint ?? Color.White;

    public Vector2 Shift => Owner?.Shift ?? Vector2.Zero;

    /// <summary>It is shown as he is.</summary>
    private ITint? Owner => _tint is Component { Enabled: true } ? _tint : null;

    public void LateUpdate()
    {
        if (Exists(TargetTransform))
            Node.Position = Node.Position with { X = (_body?.ShownPosition ?? TargetTransform.Position).X };
    }

    protected override void OnCreate() => (_body, _tint) = (TargetTransform.Get<Body>(), TargetTransform.Get<ITint>());
}
