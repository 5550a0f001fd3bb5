/*
 * Animates the gun with tweens between rest positions that Init records, so Init has to run first
 * and with the parts at rest. The front block has one tween slot, used by StartAttackFlow and
 * FinishAttackFlow; barrels and body share another, used by Shot and StartBoosterFlow through
 * Kick. Whoever starts a movement first ends the one in its slot. A finished shot moves
 * BulletSource to the next barrel, and a front block back at rest lets the drum turn if its lights
 * are out.
 */
using System.Numerics;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The works of a plasma gun: its front slides out, its barrels kick and take turns, and its drum counts the shots.</summary>
public sealed class PlasmaGunViewComponent : Component
{
    private const float BoosterKick = 0.25f;

    private static readonly Easing WideSwing = Ease.OutBackBy(4);

    private Vector2 _bodyStart;
    private Vector2 _frontBlockStart;
    private Vector2 _barrelsStart;
    private Tween? _frontBlockSequence;
    private Tween? _barrelSequence;
    private int _currentBulletSourceIndex = -1;
    /// <summary>
    /// Multiplies durations, not speeds: at 1.1 a move of 0.2 s takes 0.22 s. The drum's steps are
    /// not scaled by it.
    /// </summary>
    private float _speedRandomFactor = 1;

    public required Node BodyRendRoot { get; init; }

    /// <summary>How far a shot throws the body back.</summary>
    public required float BodyKick { get; init; }

    /// <summary>Where the next ball leaves.</summary>
    public required Node BulletSource { get; init; }

    /// <summary>The mouths of the barrels.</summary>
    public required IReadOnlyList<Node> BulletSourceTargets { get; init; }

    public required ParticleSystem ShotBarrelEffect { get; init; }

    public required Node FrontBlockRoot { get; init; }

    /// <summary>From its rest to where it is during a shot.</summary>
    public required Vector2 FrontBlockWay { get; init; }

    public required Node BarrelsRoot { get; init; }

    /// <summary>From their rest to where a shot throws them.</summary>
    public required Vector2 BarrelsWay { get; init; }

    public required PlasmaGunDrum Drum { get; init; }

    public void Init(float speedRandomFactor)
    {
        (_bodyStart, _frontBlockStart, _barrelsStart) = (BodyRendRoot.LocalPosition, FrontBlockRoot.LocalPosition, BarrelsRoot.LocalPosition);
        _speedRandomFactor = speedRandomFactor;
        UpdateBulletSource();
    }

    public void StartAttackFlow()
    {
        _frontBlockSequence?.Kill(complete: true);
        _frontBlockSequence = Move(FrontBlockRoot, _frontBlockStart + FrontBlockWay, 0.2f, Ease.OutSine);
    }

    /// <summary>
    /// Kills without completing, so the block slides home from wherever it is now instead of
    /// jumping to its far end first.
    /// </summary>
    public void FinishAttackFlow()
    {
        _frontBlockSequence?.Kill();
        _frontBlockSequence = Move(FrontBlockRoot, _frontBlockStart, 0.4f, Ease.InOutSine).OnDone(Drum.TurnIfEmpty);
    }

    public void Shot()
    {
        Drum.UpdateBodyLights();
        _barrelSequence = Kick(BodyKick)
            .Append(Move(BarrelsRoot, _barrelsStart, 0.32f, Ease.InOutSine))
            .Join(Move(BodyRendRoot, _bodyStart, 0.4f, Ease.OutBack))
            .OnDone(UpdateBulletSource);
    }

    /// <summary>
    /// Uses up no body light and keeps the current barrel, unlike Shot. The barrels flash twice, at
    /// once in Kick and again after the kick.
    /// </summary>
    public void StartBoosterFlow()
    {
        _frontBlockSequence?.Kill(complete: true);
        _barrelSequence = Kick(BoosterKick)
            .Call(Flash)
            .Append(Move(BarrelsRoot, _barrelsStart, 0.4f, Ease.OutBack))
            .Join(Move(BodyRendRoot, _bodyStart, 0.5f, WideSwing));
    }

    /// <summary>
    /// Must end the old sequence before the caller overwrites _barrelSequence with the new one.
    /// Move scales only durations, so the start of the body's kick is scaled here: at factor 1 the
    /// barrels move from 0 to 0.1 s and the body from 0.05 to 0.15 s.
    /// </summary>
    private Sequence Kick(float distance)
    {
        Flash();
        _barrelSequence?.Kill(complete: true);
        return World.Tweens.Sequence()
            .Append(Move(BarrelsRoot, _barrelsStart + BarrelsWay, 0.1f, Ease.OutCubic))
            .Insert(0.05f * _speedRandomFactor, Move(BodyRendRoot, _bodyStart - new Vector2(distance, 0), 0.1f, Ease.OutQuad))
            .LinkedTo(this);
    }

    private void Flash() => ShotBarrelEffect.Restart();

    private Tween Move(Node part, Vector2 to, float seconds, Easing easing) =>
        part.TweenLocalPosition(to, seconds * _speedRandomFactor).Ease(easing);

    /// <summary>
    /// The index starts at -1, so Init picks barrel 0; three barrels then go 0, 1, 2, 0. An empty
    /// list would throw on the division.
    /// </summary>
    private void UpdateBulletSource()
    {
        _currentBulletSourceIndex = (_currentBulletSourceIndex + 1) % BulletSourceTargets.Count;
        BulletSource.Position = BulletSourceTargets[_currentBulletSourceIndex].Position;
    }
}
