namespace Zorvel.Gameplay.Enemies;

/// <summary>Dashes in, in the same time from wherever he starts; the dash is part of his arrival.</summary>
public sealed class PrimalBoss : WalkInBoss
{
    public const float AppearanceDuration = 0.833f;

    protected override IEnumerable<Pause> Approach()
    {
        IsComing = true;
        // Measured from the tower, which may still be braking.
        Node.TweenXOffsetFrom(Target, Config.Approach.Distance, AppearanceDuration).Ease(Ease.Linear);
        yield return Pause.NextFrame;
    }
}
