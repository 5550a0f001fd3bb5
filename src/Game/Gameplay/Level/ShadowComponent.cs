namespace Zorvel.Gameplay.Level;

/// <summary>The shadow of an enemy: it lies on the road below him.</summary>
public sealed class ShadowComponent : Component, ILateUpdate
{
    private Body? _body;

    public required Node TargetTransform { get; init; }

    public required SpriteView SpriteRenderer { get; init; }

    public void LateUpdate()
    {
        if (Exists(TargetTransform))
            Node.Position = Node.Position with { X = (_body?.ShownPosition ?? TargetTransform.Position).X };
    }

    protected override void OnCreate() => _body = TargetTransform.Get<Body>();
}
