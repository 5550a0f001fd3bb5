/*
 * Moves by two tween sequences side by side, one for the distance from the tower and one for the
 * height. The flight ends through ForceDestroy when the first sequence is done or when
 * TimeToDestroy runs out, whichever comes sooner.
 */
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Flies out and back to the tower in a loop, through everything.</summary>
public sealed class BoomerangBoosterProjectile : BoosterProjectile
{
    private const float Farthest = 7;
    private const float Nearest = 0.5f;
    private const float WiderWithEach = 0.3f;

    [Inject] private readonly IAudioService _audioService = null!;

    /// <param name="index">Later ones of a volley swing wider.</param>
    /// <param name="isReflected">It dips first and rises then.</param>
    public void Fly(Node tower, int index, bool isReflected, float seconds)
    {
        var height = Node.Position.Y;
        var width = index * WiderWithEach + 1;
        // The boomerang at index 1 has a width of 1.3, so it rises by 0.65 to 2.6.
        var rise = RandomExtensions.GetRandom(0.5f, 2) * width;
        var dip = AboveRoad(RandomExtensions.GetRandom(-1.5f, -0.6f) * width, height);
        var (first, second) = isReflected ? (dip, rise) : (rise, dip);
        World.Tweens.Sequence()
            .Append(Node.TweenXOffsetFrom(tower, Farthest, seconds / 2).Ease(Ease.OutSine))
            .Append(Node.TweenXOffsetFrom(tower, Nearest, seconds / 2).Ease(Ease.InSine))
            .LinkedTo(this, tower)
            .OnDone(ForceDestroy);
        // The shares 0.32, 0.36 and 0.32 make up the whole, so height and distance finish
        // together.
        World.Tweens.Sequence()
            .Append(Node.TweenY(height + first, seconds * 0.32f).Ease(Ease.OutBack))
            .Append(Node.TweenY(height + second, seconds * 0.36f).Ease(Ease.InOutSine))
            .Append(Node.TweenY(height, seconds * 0.32f).Ease(Ease.InBack))
            .LinkedTo(this);
    }

    protected override void ForceDestroy()
    {
        _audioService.PlaySound(WeaponSoundType.BoomerangBoosterComeback, mixerType: MixerType.SFX, at: Node);
        base.ForceDestroy();
    }

    /// <summary>
    /// At a height of -0.5 a dip of -1.8 is cut to -1.5; below -1 it becomes -0.2 whatever was
    /// drawn.
    /// </summary>
    private static float AboveRoad(float dip, float height) => height < -1 ? -0.2f : height < 0 ? Math.Max(dip, -1.5f) : dip;
}
