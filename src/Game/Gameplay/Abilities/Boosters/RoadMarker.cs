using Zorvel.Gameplay.Level;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Leaves an effect on the road again and again below the way of its node.</summary>
public sealed class RoadMarker : Component, IUpdate
{
    [Inject] private readonly IEffectsService _effectsService = null!;
    [Inject] private readonly IZorvelRuntimeService _runtimeService = null!;

    private float _lastX = float.NegativeInfinity;

    public required EffectName Mark { get; init; }

    public required float Spacing { get; init; }

    /// <summary>The height above which it leaves nothing.</summary>
    public float Below { get; init; } = float.PositiveInfinity;

    public void Update()
    {
        var place = Node.Position;
        if (place.Y > Below || MathF.Abs(place.X - _lastX) < Spacing)
            return;
        _lastX = place.X;
        place.Y = WorldConstants.Road1PosY - World.LooksRandom.Range(0f, 0.3f);
        _effectsService.PlayAt(Mark, place, _runtimeService.LevelIfBuilt?.CurrentLvl.RoadEffectsPool.RoadHitBulletEffectRoot);
    }
}
