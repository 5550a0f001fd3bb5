/*
 * Moves a layer's weight through the world's tweens; the layer's name is turned into an index
 * once, up front.
 */
namespace Engine;

public static class AnimatorTweens
{
    public static Tween TweenLayerWeight(this Animator animator, string layer, float to, float seconds) =>
        animator.World.Tweens.To(
            (animator, index: animator.LayerIndex(layer)), static p => p.animator.GetLayerWeight(p.index),
            static (p, weight) => p.animator.SetLayerWeight(p.index, weight), to, seconds).Of(animator);
}
