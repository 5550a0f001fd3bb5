namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>A wave that runs down the road and grows on its way, through everything. Its attack area is a box.</summary>
public sealed class ShockerBoosterProjectile : BoosterProjectile
{
    public required float ScaleDuration { get; init; }

    public float FinalScaleValue { get; init; } = 4;

    /// <summary>From the tower.</summary>
    public float FlyDistance { get; init; } = 9;

    public required ShockerBoosterViewComponent ViewComponent { get; init; }

    /// <param name="randomFactor">Stretches its times. A slow wave is gone before it has come all the way.</param>
    public void Fly(Node tower, float randomFactor)
    {
        var box = (BoxCollider)AttackArea;
        ViewComponent.UpdateBoosterSize(box);
        Node.TweenXOffsetFrom(tower, FlyDistance, TimeToDestroy * randomFactor).Ease(Ease.Linear).OnDone(ForceDestroy);
        World.Tweens
            .To(box, static box => box.Size.Y, static (box, height) => box.Size = box.Size with { Y = height },
                box.Size.Y * FinalScaleValue, ScaleDuration * randomFactor)
            .Ease(Ease.OutSine)
            .LinkedTo(this)
            .OnUpdate(() => ViewComponent.UpdateBoosterSize(box));
    }
}
