using System.Numerics;

namespace Zorvel.Gameplay.Cameras;

/// <summary>Takes the scenery along with the tower and lets each of its layers pass at its own speed.</summary>
public sealed class ParallaxController : Component, ILateUpdate
{
    /// <summary>How far beyond what is seen a layer reaches on the left, for a shaken camera.</summary>
    private const float Margin = 2;

    [Inject] private readonly CameraFollowService _cameraFollowService = null!;

    private readonly List<ParallaxLayerLabel> _parallaxLayers = [];
    private float? _lastX;
    private bool _isMoving;

    /// <summary>What travels with the tower.</summary>
    public required Node LevelContent { get; init; }

    public void SetParallaxLayers(ParallaxLayerLabel layer) => _parallaxLayers.Add(layer);

    public void StartMoveParallax() => _isMoving = true;

    public void LateUpdate()
    {
        if (!_isMoving)
            return;
        var x = _cameraFollowService.ShownTargetPos.X;
        var way = x - (_lastX ?? x);
        _lastX = x;
        LevelContent.Position = LevelContent.Position with { X = x };
        var left = _cameraFollowService.MinWorldXPos - Margin;
        foreach (var layer in _parallaxLayers)
        {
            if (!Exists(layer))
                continue;
            layer.Node.LocalPosition -= new Vector2(layer.Speed * way, 0);
            layer.Wrap(left);
        }
    }
}

/// <summary>A layer of the scenery, or a piece of one, that comes back for ever.</summary>
public sealed class ParallaxLayerLabel : Component
{
    /// <summary>1 for what stands beside the road; less the farther away it is.</summary>
    public float Speed { get; init; }

    public SpriteView? FirstSpriteRenderer { get; init; }

    /// <summary>As far right of the first one as the layer is long. A layer without one passes by once.</summary>
    public SpriteView? RepeatedFirstSpriteRenderer { get; init; }

    /// <summary>Goes on by whole lengths, so that nobody sees it, until the first renderer lies left of a point and the second right of it.</summary>
    internal void Wrap(float left)
    {
        if (FirstSpriteRenderer == null || RepeatedFirstSpriteRenderer == null)
            return;
        var first = FirstSpriteRenderer.Bounds.Left;
        var length = RepeatedFirstSpriteRenderer.Bounds.Left - first;
        var lengths = MathF.Floor((left - first) / length);
        if (lengths != 0)
            Node.LocalPosition += new Vector2(lengths * length, 0);
    }
}
