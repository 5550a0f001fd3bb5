using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <summary>Lets the bomb's bubble drift to the left and back while it sinks.</summary>
public sealed class BubbleBoosterBombMover : Component
{
    public void Move(float lifeTime)
    {
        var bubble = (RectNode)Node;
        bubble.AnchoredPosition -= new Vector2(0, RandomExtensions.GetRandom(0, 20));
        bubble.TweenAnchoredX(RandomExtensions.GetRandom(-600, -400), lifeTime / 2).Ease(Ease.OutSine).BackAndForth(2).InRealTime().LinkedTo(this);
        bubble.TweenAnchoredY(-RandomExtensions.GetRandom(200, 350), lifeTime).Relative().Ease(Ease.InOutSine).InRealTime().LinkedTo(this);
    }
}
