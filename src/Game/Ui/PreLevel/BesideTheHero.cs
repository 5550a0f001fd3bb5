using System.Numerics;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;

namespace Zorvel.Ui.PreLevel;

/// <summary>Keeps its node beside the hero, as large as the things around him.</summary>
public sealed class BesideTheHero : Component, ILateUpdate
{
    private const float Eagerness = 0.25f;

    [Inject] private readonly IZorvelRuntimeService _zorvelRuntimeService = null!;
    [Inject] private readonly CameraFollowService _cameraFollowService = null!;

    private float? _height;

    /// <summary>From his feet, in the world.</summary>
    public Vector2 Offset { get; init; }

    public void LateUpdate()
    {
        if (_zorvelRuntimeService.LevelIfBuilt is not { } level)
            return;
        var hero = level.Tower.PlayerParentTransform.Position;
        _height = _height is { } height ? height + (hero.Y - height) * Eagerness : hero.Y;
        Node.Position = new Vector2(hero.X, _height.Value) + Offset;
        Node.LocalScale = new Vector2(_cameraFollowService.Closeness);
    }

    protected override void OnDisable() => _height = null;
}
